/*
 * Keeps the running activities that the server pushes and answers questions about them by type. A
 * push changes the list first and then tells OperateActivityManager, so whoever reads in response
 * finds the new data. Claims go out through SendGetAcPrizeReq.
 */
using Package;
using AcType = Package.Ac.AcType.Type;

namespace Game;

/// <summary>Rewards for what was recharged, and for what was spent, while their activities run.</summary>
public class ConsumeRechargeManager : BaseSubSystemManager
{
    private const int ToBeClaimed = 1;
    private const int ClaimedText = 530042;

    private readonly List<Ac> m_aclist = [];

    public static ConsumeRechargeManager Instance { get; } = new();

    public static void OpenVIPUIOfRecharge() => LinkNavigationManager.OpenVIPUI2Recharge(true);

    public Ac? GetAC(AcType type) => m_aclist.Find(activity => activity.typeId == type);

    public bool GetRechargeGiftPoint() => HasNews(AcType.Recharge);

    public bool GetConsumeGiftPoint() => HasNews(AcType.Cost);

    /// <param name="targetValue">names the stage</param>
    public void SendGetAcPrizeReq(AcType typeId, int targetValue) =>
        VitalSend(new GetAcPrizeReq { typeId = (int)typeId, targetId = targetValue });

    public override void Release() => m_aclist.Clear();

    protected override void AddListener()
    {
        Answer<OperateAcPushClient>(down =>
        {
            // A push replaces only the types it contains. If Recharge and Cost are known and only
            // Cost comes, Recharge stays as it was.
            m_aclist.RemoveAll(known => down.ac.Exists(activity => activity.typeId == known.typeId));
            m_aclist.AddRange(down.ac);
            OperateActivityManager.Instance.OnUpdateOperateAcPush();
        });
        // The answer to a claim only shows a toast; the stage's status in the list stays until a
        // push replaces the activity.
        Answer<GetAcPrizeRes>(static _ => Toast.Show(ClaimedText));
    }

    /// <summary>
    /// An unknown activity gives null, which isn't true, so it has no news.
    /// </summary>
    private bool HasNews(AcType type) => GetAC(type)?.acItemInfo.Exists(static stage => stage.status == ToBeClaimed) == true;
}
