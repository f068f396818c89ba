global using Game;
global using GameData;
global using Package;
global using Rules;

// Messages and tables have types of these names too.
global using Action = System.Action;
global using AttrType = GameData.AttrType;
global using Task = System.Threading.Tasks.Task;
