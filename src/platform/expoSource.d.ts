// Stands for a module of the toolkit that is published as source: see tsconfig.web.json.
export {};
