global using System.Numerics;
global using Engine;
global using EntitySubSystem;
global using Foundation.Core;
global using Foundation.Core.Databinding;
global using Game;
global using Rules;
global using XEngineActor;
global using XEngineCommand;
global using XNetwork;

// Messages and tables have types of these names too; those are written with their namespace.
global using Action = System.Action;
global using Material = Engine.Material;
global using Task = System.Threading.Tasks.Task;
global using Vector2 = System.Numerics.Vector2;

// The table row; the engine's own is written Engine.Scene.
global using Scene = GameData.Scene;

// What an entity has a number of, not the message of that name.
global using AttrType = GameData.AttrType;
