using Package;

namespace Game;

/// <summary>Ore points: doors of passed floors that somebody holds, and that yield as long as he does.</summary>
public sealed partial class SlaySpireManager
{
    /// <summary>What the look costs that the player was offered last.</summary>
    private int m_TemplePeepItemId;

    public void SendCheckSelfOreInfoReq() => Ask(new KillingTowerSeeResourceInfoReq());

    public void SendStartToPeekReq(int _index) => Ask(new KillingTowerSeeResourceDoorInfoReq { floor = CurrentSelect, index = _index });

    public void SendPeekReq(int _index) => VitalSend(new KillingTowerPeepResourceReq { floor = CurrentSelect, index = _index });

    public void SendStartToOccupyReq(int _index) => VitalSend(new KillingTowerClickCaptureButtonReq { floor = CurrentSelect, index = _index });

    public void SendPlunderResourcesReq(int _index) => SendEntry(new KillingTowerCaptureResourceReq { floor = CurrentSelect, index = _index });

    public void SendLeavePlunderDungeonReq() => VitalSend(new KillingTowerPeepDungeonLeaveReq());

    public void SendDestroyPlunderDungeonReq() => VitalSend(new KillingTowerPeepDungeonDestoryReq());

    private void AddOreListeners()
    {
        Answer<KillingTowerSeeResourceInfoRes>(down => SlayOccupyReward.OpenSelfOccupyRewardUI(down, GoToMyOre), _ => LookAgain());
        NetworkManager.AddListenEvent<KillingTowerSeeResourceDoorInfoRes>(OnStartToPeekRes, ServerType.Data);
        NetworkManager.AddListenEvent<KillingTowerPeepResourceRes>(OnPeekRes, ServerType.Data);
        Answer<KillingTowerClickCaptureButtonRes>(
            down => SlayResTipUI.OpenSlayResTipUI(down, () => SendPlunderResourcesReq(CurrentSelectDoor)), _ => LookAgain());
        Answer<KillingTowerCaptureResourceRes>(OnPlunderResourcesRes, _ => LookAgain());
        Answer<KillingTowerPeepDungeonLeaveRes>(static _ => { }, InstanceManager.OnExitRefused);
        Answer<KillingTowerPeepDungeonOverPush>(SlaySpirePVPInstance.Instance.GetInstanceResult);
    }

    /// <summary>Monsters make room at once: the floor on display shows the player there.</summary>
    private void OnPlunderResourcesRes(KillingTowerCaptureResourceRes down)
    {
        if (!down.isChallenge)
        {
            LookAgain();
        }
    }

    /// <summary>Ore points change hands while somebody looks at them, and most refusals come of that.</summary>
    private void LookAgain()
    {
        if (_currentFloorInfo != null)
        {
            SendLevelInfoReq(CurrentSelect);
        }
    }

    // A refused look names the item that was short.

    private void OnStartToPeekRes(short state, KillingTowerSeeResourceDoorInfoRes? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, down?.peepItemId ?? 0);
            LookAgain();
            return;
        }
        if (down == null)
        {
            return;
        }
        const int HasPrice = 1;
        if (down.type != HasPrice)
        {
            SlayOccupier.OpenSlayPeepInfoUI(down.resourceInfo);
            return;
        }
        m_TemplePeepItemId = down.peepItemId;
        DialogConsumeBoxUI.OpenDialogConsumeUI(down.peepProbability, down.peepItemId, down.peepItemNum, () => SendPeekReq(CurrentSelectDoor));
    }

    private void OnPeekRes(short state, KillingTowerPeepResourceRes? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, m_TemplePeepItemId);
            LookAgain();
        }
        else if (down is { isSuccess: true })
        {
            SlayOccupier.OpenSlayPeepInfoUI(down.resourceInfo);
        }
        else if (down != null)
        {
            Toast.Show("窥视失败");
        }
    }

    /// <returns>whether the tower shows that floor now</returns>
    private bool GoToMyOre()
    {
        if (!IsPassed(CurrentDigOre))
        {
            Toast.Show("当前关尚未通关");
            return false;
        }
        EventDispatcher.Broadcast(SlaySpirePresenter.Event_OnGotoMyRes);
        return true;
    }
}
