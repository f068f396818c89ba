namespace Game;

/// <summary>Who has beaten whom, in fights of many players.</summary>
public class BattleKillToastUI : BattleToastUI;
