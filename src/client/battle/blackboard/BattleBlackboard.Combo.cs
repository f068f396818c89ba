namespace Game;

/// <summary>Hits of the player's role that follow each other closely.</summary>
public partial class BattleBlackboard
{
    /// <summary>Milliseconds in which the next hit must follow.</summary>
    private uint comboInterval = 5000;
    private uint comboTimer;

    public int SelfCombo { get; private set; }

    public int SelfMaxCombo { get; private set; }

    /// <summary>How many combos have ended.</summary>
    public int SelfHit { get; private set; }

    /// <summary>True for another hit, false for the end.</summary>
    public bool ContinueCombo
    {
        set
        {
            TimerHeap.DelTimer(comboTimer);
            if (value)
            {
                SelfCombo++;
                SelfMaxCombo = Math.Max(SelfMaxCombo, SelfCombo);
                comboTimer = TimerHeap.AddTimer(comboInterval, 0, () => ContinueCombo = false);
            }
            else
            {
                SelfCombo = 0;
                SelfHit++;
            }
            View?.SetCombo(value, SelfCombo);
        }
    }

    /// <summary>The table has seconds.</summary>
    private void ReadComboInterval()
    {
        if (GlobalNumbers.Get("comboTime") is > 0 and var seconds)
        {
            comboInterval = (uint)(seconds * 1000);
        }
    }

    private void ResetCombo()
    {
        TimerHeap.DelTimer(comboTimer);
        SelfCombo = SelfMaxCombo = SelfHit = 0;
    }
}
