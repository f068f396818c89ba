global using System.Numerics;
global using Engine;
global using Foundation.Core;
global using Foundation.Core.Databinding;
global using Xunit;
global using XNetwork;

// Messages have types of these names too.
global using Action = System.Action;
global using Task = System.Threading.Tasks.Task;
