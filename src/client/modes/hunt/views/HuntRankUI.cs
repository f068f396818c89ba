namespace Game;

/// <summary>The same rooms, from the map's own button.</summary>
public class HuntRankUI : HuntRoomUI;
