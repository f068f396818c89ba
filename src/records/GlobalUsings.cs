global using System.ComponentModel;
global using ProtoBuf;
global using Records;
