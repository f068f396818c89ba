global using System.Numerics;
global using Engine;
global using Xunit;
global using XNetwork;

// Messages have a type of this name too.
global using Action = System.Action;
