using Package;

namespace Game;

/// <summary>Those who are away and have learnt something that one can take from them.</summary>
public class PlunderManager : BaseSubSystemManager
{
    public static PlunderManager Instance { get; } = new();

    public List<CanGrabInfo> PlunderInfoList { get; private set; } = [];

    public void OpenPlunderUI() => PlunderUI.OpenView()?.SetAsLastSibling();

    public void SendOffLineCanGrabInfoReq() => Ask(new OffLineCanGrabInfoReq());

    public void SendOffLineGrabReq(long roleId) => VitalSend(new OffLineGrabReq { roleId = roleId });

    public override void Release() => PlunderInfoList = [];

    protected override void AddListener()
    {
        Answer<OffLineCanGrabInfoRes>(down =>
        {
            PlunderInfoList = down.canGrabInfo;
            PlunderUI.Instance?.OnUpdatePlunderContent();
            PlunderUI.Instance?.OnUpdateTimes(down.canGrabTimes, down.maxCanGrabTimes);
        });
        Answer<OffLineGrabRes>(static down => PlunderUI.Instance?.OnDisplayResult(down.roleId, down.grabExp));
    }
}
