namespace Game;

/// <summary>
/// The one door to what lies over those who stand in the world: name plates with blood bars, damage numbers, speech bubbles,
/// and arrows to those who are off the screen.
/// </summary>
public partial class BillboardManager : BaseSubSystemManager
{
    /// <summary>The node over a head on which plates and bubbles hang.</summary>
    private const string HeadInfoPositionName = "Position2HeadInfo";

    /// <summary>The table of models counts heights in tenths of a metre.</summary>
    private const float HEIGHT_SCALE = 10;

    private const float MAX_AVC_DISTANCE = 15;
    private const float MAX_AVC_DISTANCE_NPC = 25;

    public static BillboardManager Instance { get; } = new();

    /// <summary>Metres within which somebody of an <see cref="ActorType"/> shows a name and can be tapped.</summary>
    public static float GetDistanceOfAVC(int type) => type == ActorType.NPC ? MAX_AVC_DISTANCE_NPC : MAX_AVC_DISTANCE;

    /// <summary>Metres.</summary>
    public static float GetRealHeight(float height) => height / HEIGHT_SCALE;

    /// <summary>The node over the head. One that is there already keeps its height.</summary>
    /// <param name="height">tenths of a metre</param>
    public static Transform AddHeadInfoPosition(Transform actorRoot, float height)
    {
        if (actorRoot.Find(HeadInfoPositionName) is { } known)
        {
            return known;
        }
        var node = new SceneObject(HeadInfoPositionName).Transform;
        node.SetParent(actorRoot, false);
        node.LocalPosition = new Vector3(0, GetRealHeight(height), 0);
        return node;
    }

    public override void Release() => listBillboardInfoOff.Clear();

    /// <summary>Gives somebody a name plate and an arrow; who had them gets new ones.</summary>
    /// <param name="actorType">an <see cref="ActorType"/></param>
    /// <param name="height">of the head, in tenths of a metre</param>
    /// <param name="isTarget">the player is after it: its arrow is another one</param>
    /// <param name="avc_control">it may be hidden when too many stand around</param>
    /// <param name="isShowOfLogic">false for who is dead or hidden</param>
    public void AddBillboardsInfo(int actorType, Transform actorRoot, float height, long uuid, bool isTarget, bool avc_control, bool isShowOfLogic)
    {
        ArrowManager.Instance.AddEnemy(actorType, actorRoot, null, uuid, isTarget, isShowOfLogic);
        HeadInfoManager.Instance.AddHeadInfo(actorType, actorRoot, height, uuid, avc_control, isShowOfLogic);
    }

    public void AddBillboardsInfo(int actorType, ActorParent actorParent, float height, long uuid, bool isTarget, bool avc_control, bool isShowOfLogic)
    {
        ArrowManager.Instance.AddEnemy(actorType, actorParent.FixTransform, actorParent, uuid, isTarget, isShowOfLogic);
        HeadInfoManager.Instance.AddHeadInfo(actorType, actorParent.FixTransform, height, uuid, avc_control, isShowOfLogic);
    }

    /// <summary>Takes plate and arrow away, and forgets what was switched off.</summary>
    public void RemoveBillboardsInfo(long uuid)
    {
        ArrowManager.Instance.RemoveEnemy(uuid);
        HeadInfoManager.Instance.RemoveHeadInfo(uuid);
        RemoveBillboardInfoOptionsOff(uuid);
    }

    /// <summary>Both hide with who dies or is hidden.</summary>
    public void ShowBillboardsInfo(long uuid, bool isShow)
    {
        HeadInfoManager.Instance.show_control_logic(uuid, isShow);
        ArrowManager.Instance.Show(uuid, isShow);
    }

    /// <summary>Shows or hides all plates, arrows, damage numbers and bubbles at once.</summary>
    public void SwitchBillboards(bool isOn)
    {
        HeadInfoManager.Instance.Switch(isOn);
        ArrowManager.Instance.Switch(isOn);
        WaveBloodManager.Instance.Switch(isOn);
        BubbleDialogueManager.Instance.Switch(isOn);
    }

    protected override void AddListener()
    {
        Listen<long, Transform?>(EventNames.RemoveBillboards, RemoveBillboards);
        Listen<long, bool>(EventNames.ShowBillboardsInfo, ShowBillboardsInfo);
        Listen<int>(SceneManagerEvent.LoadSceneEnd, _ => WaveBloodManager.Instance.PreInstantiate());
        Listen<int, int>(SceneManagerEvent.UnloadScene, (_, _) => WaveBloodManager.Instance.ClearWaveBlood());
        HeadInfoManager.Instance.Init();
    }

    private void RemoveBillboards(long uuid, Transform? actorRoot)
    {
        RemoveBillboardsInfo(uuid);
        WaveBloodManager.Instance.RemoveWaveBloodControlByKey(uuid);
        BubbleDialogueManager.Instance.RemoveBubbleDialogue(uuid);
    }

    public static class EventNames
    {
        public const string RemoveBillboards = "BillboardManager.RemoveBillboards";
        public const string ShowBillboardsInfo = "BillboardManager.ShowBillboardsInfo";
        public const string Title = "BillboardManager.Title";
        public const string GuildTitle = "BillboardManager.GuildTitle";
        public const string MilitaryRank = "BillboardManager.MilitaryRank";
    }
}
