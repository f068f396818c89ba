global using AttrType = GameData.AttrType;
