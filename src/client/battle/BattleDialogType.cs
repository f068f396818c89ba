namespace Game;

/// <summary>What people in a fight may have something to say about. The tables use the same numbers.</summary>
public static class BattleDialogType
{
    public const int Action = 1;
    public const int Skill = 2;
    public const int Effect = 3;
    public const int State = 4;
    public const int BeHurt = 5;
    public const int MonsterDeath = 6;
    public const int MonsterBorn = 7;
    public const int MonsterBlood = 8;
    public const int Time = 9;
    public const int Wave = 10;
    public const int SelfState = 11;
}
