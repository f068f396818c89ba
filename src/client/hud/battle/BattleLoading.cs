namespace Game;

/// <summary>Holds the player while a fight gets ready.</summary>
public class BattleLoading : UIBase;
