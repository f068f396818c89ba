using GameData;

namespace Game;

/// <summary>What the player is offered whose role has fallen.</summary>
public partial class BattleInstanceParent<TResult>
{
    private const int PurchaseTip = 505189;

    /// <summary>Some, where the role has fallen while this client was loading.</summary>
    private static int SecondsLain =>
        EntityWorld.Instance.EntSelf is { IsDead: true } fallen ? (int)(FrameClock.RealtimeSinceStartup - fallen.FellAt) : 0;

    public override void SelfDie()
    {
        if (InstanceResult != null)
        {
            return;
        }
        var row = InstanceData;
        if (row == null || !OfferRelive(row))
        {
            InstanceManager.GlobalGiveUpRelive();
        }
        if (row is { revive: not 0 })
        {
            EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_DEAD, true);
        }
    }

    public override void SelfRelive()
    {
        EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_DEAD, false);
        UIManagerControl.Instance.HideUI("GlobalReliveUI");
    }

    private static bool OfferRelive(FuBenJiChuPeiZhi row)
    {
        var type = (ReliveType)row.revive;
        var hasPrice = row.reviveExpend.Count > 1;
        if (!Enum.IsDefined(type)
            || type == ReliveType.None
            || (type == ReliveType.Purchase && !hasPrice)
            || GlobalReliveUI.OpenView() is not { } view)
        {
            return false;
        }
        view.SetAsFirstSibling(); // the player may still be in the shop, to which the last fall has led him
        ShowBuyBtn(type is ReliveType.Purchase or ReliveType.ConntdownOrPurchase);
        view.ShowExitBtn(type == ReliveType.Purchase, GiveUp);
        view.ShowTip(type == ReliveType.Purchase, type == ReliveType.Purchase ? Words.Of(PurchaseTip) : "");
        var seconds = row.reviveTime / 1000;
        view.SetCountDown(type == ReliveType.Purchase ? seconds : Math.Max(0, seconds - SecondsLain), type switch
        {
            ReliveType.Purchase => GiveUp,
            ReliveType.CountdownAndPurchase => LetChoose,
            _ => null,
        });
        return true;

        void ShowBuyBtn(bool isShow) => view.ShowBuyBtn(
            isShow && hasPrice, InstanceManager.GlobalRelive, hasPrice ? row.reviveExpend[0] : 0, hasPrice ? row.reviveExpend[1] : 0);

        void LetChoose()
        {
            ShowBuyBtn(true);
            view.ShowExitBtn(true, GiveUp);
        }
    }

    private static void GiveUp()
    {
        UIManagerControl.Instance.HideUI("GlobalReliveUI");
        InstanceManager.GlobalGiveUpRelive();
    }

    /// <summary>As the instances' rows number it.</summary>
    private enum ReliveType
    {
        None = 0,

        /// <summary>The role gets up when the time is over.</summary>
        Countdown = 1,

        /// <summary>The player pays before the time is over, or leaves.</summary>
        Purchase = 2,
        ConntdownOrPurchase = 3,

        /// <summary>The player may pay or leave when the time is over.</summary>
        CountdownAndPurchase = 4,
    }
}
