global using Records;
global using Xunit;
