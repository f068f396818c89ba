using Package;

namespace Game;

/// <summary>A door of the floor on display: hidden, open for a try, done, or an ore point and who holds it.</summary>
public class PreviewDoor : BaseUIBehaviour
{
    private const int ProphesyText = 20109;
    private const int ChallengeText = 19052610;
    private const int OccupyText = 19052611;
    private const int LookText = 780001;

    private const string HiddenDoor = "yuyanzhimen";
    private const string OrePoint = "ziyuandian";
    private const string Unknown = "wenhao";
    private const string Monsters = "gwzl";

    private SlayPlayerInfo m_Playerinfo;
    private Image m_DisplayIcon;
    private int m_Id;
    private DoorState m_DoorState;
    private PredictDoorInfo m_Info;
    private Action<int, DoorState>? m_actionLeft;
    private Action<int, DoorState>? m_actionRight;

    public enum DoorState
    {
        Prophesy = 0,
        Challenge = 1,
        Pass = 2,
        MonsterOccupy = 3,
        PlayerOccupy = 4,
        SelfOccupy = 5,
    }

    /// <summary>As the server numbers what lies behind a door.</summary>
    public enum DoorType
    {
        Boss = 1,
        Treasure = 2,
        Minions = 3,
        Cart = 4,
        Defence = 5,
        Gestures = 6,

        /// <summary>Of the whole floor; fought with a team.</summary>
        Elite = 7,
    }

    public void SetDoor(int index, PredictDoorInfo info, Action<int, DoorState>? action1, Action<int, DoorState>? action2)
    {
        (m_Id, m_Info, m_actionLeft, m_actionRight) = (index, info, action1, action2);
        SetState((DoorState)info.status);
    }

    public void UpdateDoor(PredictDoorInfo info) => SetDoor(m_Id, info, m_actionLeft, m_actionRight);

    /// <summary>What the player does behind a door that he has looked behind.</summary>
    public void ApplyToChallenge()
    {
        var (tower, door) = (SlaySpireManager.Instance, m_Id);
        switch ((DoorType)m_Info.doorType)
        {
            case DoorType.Boss or DoorType.Minions or DoorType.Cart or DoorType.Defence:
                tower.SendDoorChallengeReq(door);
                break;
            case DoorType.Treasure:
                SlayTreasureBox.OpenTreasureUI(() => tower.SendDoorTreasureReq(door));
                break;
            case DoorType.Gestures:
                SlayCaiQuanUI.OpenSlayCaiQuanUI(gesture => tower.SendDoorCaiQuanReq(door, gesture));
                break;
            case DoorType.Elite:
                tower.SendCreateTeamReq();
                break;
        }
    }

    /// <summary>The server has let the player in.</summary>
    public void BeginChallenge()
    {
        InstanceParent? mode = (DoorType)m_Info.doorType switch
        {
            DoorType.Boss or DoorType.Minions => SlaySpireInstance.Instance,
            DoorType.Cart => SlaySpireTramcarInstance.Instance,
            DoorType.Defence => SlaySpireDefendZeroInstance.Instance,
            DoorType.Elite => SlaySpireEliteInstance.Instance,
            _ => null,
        };
        if (mode != null)
        {
            mode.InstanceDataID = m_Info.dungeonId;
            InstanceManager.ChangeInstanceManager(m_Info.dungeonId, false);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_Playerinfo = FindComponent<SlayPlayerInfo>("HeadInfo");
        m_DisplayIcon = FindComponent<Image>("DisplayIcon");
        OnSingle("BtnLeft", () => m_actionLeft?.Invoke(m_Id, m_DoorState));
        On("BtnRight", () => m_actionRight?.Invoke(m_Id, m_DoorState));
    }

    private void SetState(DoorState doorState)
    {
        m_DoorState = doorState;
        switch (doorState)
        {
            case DoorState.Prophesy:
                Show(Unknown, ProphesyText, HiddenDoor);
                break;
            case DoorState.Challenge:
                Show(null, ChallengeText, SpriteOf((DoorType)m_Info.doorType));
                SetText("DoorName", m_Info.name);
                break;
            case DoorState.Pass or DoorState.MonsterOccupy:
                Show(Monsters, OccupyText, OrePoint);
                break;
            case DoorState.PlayerOccupy:
                Show(null, OccupyText, OrePoint);
                break;
            case DoorState.SelfOccupy:
                Show(null, LookText, OrePoint);
                break;
            default:
                return;
        }
        var isOre = doorState >= DoorState.Pass;
        ShowPart("NamePlate", doorState == DoorState.Challenge);
        ShowPart("PointIndex", isOre);
        SetText("PointIndex", (m_Id + 1).ToString());
        ShowPart("BtnNodeRight", doorState == DoorState.PlayerOccupy);
        ShowHolder(doorState is DoorState.PlayerOccupy or DoorState.SelfOccupy ? m_Info.grabRoleInfo : null);
    }

    private void Show(string? icon, int button, string picture)
    {
        m_DisplayIcon.SceneObject.SetActive(icon != null);
        if (icon != null)
        {
            ResourceManager.SetIconSprite(m_DisplayIcon, icon);
        }
        SetText("BtnTextLeft", Words.Of(button));
        ResourceManager.SetIconSprite(FindComponent<Image>("Bg"), picture);
    }

    private void ShowHolder(KillingTowerGrabRoleInfo? holder)
    {
        m_Playerinfo.SceneObject.SetActive(holder != null);
        if (holder != null)
        {
            m_Playerinfo.SetHeadInfo(holder);
        }
    }

    private static string SpriteOf(DoorType type) => type switch
    {
        DoorType.Boss => "ss_tiaozhanboss",
        DoorType.Treasure => "ss_baoxiang",
        DoorType.Minions => "ss_jishaxiaoguai",
        DoorType.Cart => "ss_kuangche",
        DoorType.Defence => "ss_shouhulingcheng",
        DoorType.Gestures => "ss_shitoujiandaobu",
        DoorType.Elite => "ss_zhengcengboss",
        _ => HiddenDoor,
    };
}
