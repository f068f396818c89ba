using GameData;
using Package;

namespace Game;

/// <summary>Steps and energy.</summary>
public partial class ElementInstanceManager
{
    private const int RefillTitle = 502309;
    private const int RefillText = 502310;

    public void SendExploreBlockReq(string source, string target)
    {
        if (m_elementCopyLoginPush is { exploreEnergy: 0 })
        {
            BuyRecovery();
            return;
        }
        if (IsUnderWay<ExploreBlockReq>())
        {
            return;
        }
        EnableFloating(false);
        VitalSend(new ExploreBlockReq { sourceBlockId = source, targetBlockId = target });
    }

    public void SendRecoveryToFullEnergyReq() => VitalSend(new RecoveryToFullEnergyReq());

    /// <summary>Asks whether the player wants more energy, and says what it costs and how often it can be had today.</summary>
    public void BuyRecovery()
    {
        var bought = m_elementCopyLoginPush?.purchaseNum ?? 0;
        var allowed = int.Parse(Pick("buyTimes", EntityWorld.Instance.EntSelf?.VipLv ?? 0));
        Dialog.Ask(
            Words.Of(RefillText).Replace("{s1}", Pick("powerMoney", bought)).Replace("{s2}", $"{Setting("powerNum")?.num}").Replace("{s3}", $"{allowed - bought}/{allowed}"),
            SendRecoveryToFullEnergyReq,
            title: RefillTitle);
    }

    private static YWanFaSheZhi? Setting(string key) => DataReader<YWanFaSheZhi>.Get(key);

    /// <summary>Beyond the end of the list its last entry counts.</summary>
    private static string Pick(string key, int index) => Setting(key)?.value.Split(';') is { } list ? list[Math.Min(index, list.Length - 1)] : "0";
}
