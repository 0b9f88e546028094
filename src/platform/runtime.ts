// Brings a standard URL, among others, before any other part of the app is read.
import 'expo';
