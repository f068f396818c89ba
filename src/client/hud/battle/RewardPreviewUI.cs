namespace Game;

/// <summary>What a fight for experience has brought so far, and what the present wave will bring.</summary>
public class RewardPreviewUI : BaseUIBehaviour
{
    private Text TxExp;
    private Text mTxExpBatchNum;

    public void SetDefaultExp(long exp, long batchExp)
    {
        TxExp.Content = AttrUtility.GetExpValueStr(exp);
        mTxExpBatchNum.Content = AttrUtility.GetExpValueStr(batchExp);
    }

    protected override void InitUI()
    {
        TxExp = FindComponent<Text>("ExpText");
        mTxExpBatchNum = FindComponent<Text>("ExpBatchNum");
    }
}
