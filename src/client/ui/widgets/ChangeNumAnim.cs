namespace Game;

/// <summary>Counts a number up to its new value.</summary>
public class ChangeNumAnim : Behaviour
{
    /// <summary>Changes from this on take as many frames, at several units a frame; smaller ones count by ones.</summary>
    private const int TIMES_ROLLING = 35;

    private const int FramesOfOne = 2;

    private Text m_lblNum;
    private long m_iDstNum;
    private long m_iSrcNum;
    private int m_iDstNumLength;
    private long m_iDelta;
    private int Frame_Times = 1;
    private int m_frametimes;
    private AnimType m_type;
    private Phase phase;
    private Action? m_actionBeforeFinished;
    private Action<string>? m_actionRollingChange;
    private Action? m_actionAfterFinished;

    public enum AnimType
    {
        Normal = 0,

        /// <summary>With a plus sign.</summary>
        Exp = 1,

        /// <summary>With zeros before it, as long as its target.</summary>
        Time = 2,

        /// <summary>Per mille, which players read in per cent.</summary>
        Rate = 3,
    }

    private enum Phase
    {
        Idle,
        Before,
        Rolling,
        After,
    }

    /// <param name="actionRolling">takes the texts in place of the control</param>
    public void ShowChangeNumAnim(
        AnimType type,
        Text text,
        long srcNum,
        long dstNum,
        Action? actionBeforeFinished = null,
        Action<string>? actionRolling = null,
        Action? actionAfterFinished = null)
    {
        m_type = type;
        m_lblNum = text;
        m_iSrcNum = Math.Min(srcNum, dstNum);
        m_iDstNum = dstNum;
        m_iDstNumLength = dstNum.ToString().Length;
        m_actionBeforeFinished = actionBeforeFinished;
        m_actionRollingChange = actionRolling;
        m_actionAfterFinished = actionAfterFinished;
        ShowNum();
        if (dstNum <= 0 || dstNum <= srcNum)
        {
            SetRolling(false);
            DoActionAfterFinished();
            return;
        }
        var change = dstNum - srcNum;
        m_iDelta = Math.Max(1, change / TIMES_ROLLING);
        Frame_Times = change < TIMES_ROLLING ? FramesOfOne : 1;
        m_frametimes = 0;
        SetRolling(true);
    }

    public void SetRolling(bool rolling) => phase = rolling ? Phase.Before : Phase.Idle;

    public void DoActionBeforeFinished() => RunOnce(ref m_actionBeforeFinished);

    public void DoActionAfterFinished() => RunOnce(ref m_actionAfterFinished);

    protected override void Update()
    {
        switch (phase)
        {
            case Phase.Before:
                phase = Phase.Rolling;
                DoActionBeforeFinished();
                break;
            case Phase.Rolling:
                Roll();
                break;
            case Phase.After:
                phase = Phase.Idle;
                DoActionAfterFinished();
                break;
        }
    }

    private static void RunOnce(ref Action? action)
    {
        var run = action;
        action = null;
        run?.Invoke();
    }

    private void Roll()
    {
        if (++m_frametimes < Frame_Times)
        {
            return;
        }
        m_frametimes = 0;
        m_iSrcNum = Math.Min(m_iSrcNum + m_iDelta, m_iDstNum);
        if (m_iSrcNum == m_iDstNum)
        {
            phase = Phase.After;
        }
        ShowNum();
    }

    private void ShowNum()
    {
        var text = m_type switch
        {
            AnimType.Normal => m_iSrcNum.ToString(),
            AnimType.Exp => "+" + m_iSrcNum,
            AnimType.Rate => AttrUtility.GetPercent(m_iSrcNum),
            AnimType.Time => m_iSrcNum.ToString().PadLeft(m_iDstNumLength, '0'),
            _ => "",
        };
        if (m_actionRollingChange != null)
        {
            m_actionRollingChange(text);
        }
        else if (m_lblNum != null)
        {
            m_lblNum.Content = text;
        }
    }
}
