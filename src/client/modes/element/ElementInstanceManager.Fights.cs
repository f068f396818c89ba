using Package;
using IncidentType = Package.RandomIncidentType.IncidentType;

namespace Game;

/// <summary>Fights for blocks with monsters and for mines.</summary>
public partial class ElementInstanceManager
{
    private const int NotBesideText = 502307;

    /// <param name="action">when the fight begins</param>
    public void SendStartToFightReq(string blockID, Action? action = null)
    {
        if (!CheckIsAround(blockID))
        {
            Toast.Show(NotBesideText);
            return;
        }
        (m_currentFightBlockID, actionSendFightReq) = (blockID, action);
        InstanceManager.SecurityCheck(
            InstanceType.Element,
            () => SendEntry(new StartToFightReq { blockId = blockID }),
            null);
    }

    /// <summary>Back to town. A second request waits for the answer to the first.</summary>
    public void SendExitElementCopyReq(Action action)
    {
        if (actionOnGetExitElementCopyRes != null)
        {
            return;
        }
        actionOnGetExitElementCopyRes = action;
        EventDispatcher.Broadcast(GuideManager.EventNames.InstanceExit);
        VitalSend(new ExitElementCopyReq());
    }

    private void AddFightListeners()
    {
        Answer<StartToFightRes>(OnGetStartToFightRes);
        Answer<ElementCopyBattleResultNty>(OnGetElementCopyBattleResultNty);
        Answer<ExitElementCopyRes>(_ => RunOnce(ref actionOnGetExitElementCopyRes), state =>
        {
            actionOnGetExitElementCopyRes = null;
            InstanceManager.OnExitRefused(state);
        });
    }

    private void OnGetStartToFightRes(StartToFightRes down)
    {
        EventDispatcher.Broadcast(EventNames.OnGetStartToFightRes);
        BallElement.Instance?.ForgetPlace();
        InstanceManager.ChangeInstanceManager(down.copyId, false);
        RunOnce(ref actionSendFightReq);
    }

    private void OnGetElementCopyBattleResultNty(ElementCopyBattleResultNty down)
    {
        ElementInstance.Instance.GetInstanceResult(down);
        EventDispatcher.Broadcast(EventNames.OnGetElementCopyBattleResultNty);
        if (GetBlockInfo(m_currentFightBlockID) is { incidentType: IncidentType.MINE })
        {
            m_shouldShow = down.result;
        }
    }

    private static void RunOnce(ref Action? waiting)
    {
        var action = waiting;
        waiting = null;
        action?.Invoke();
    }
}
