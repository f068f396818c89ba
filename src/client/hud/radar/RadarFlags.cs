using GameData;

namespace Game;

/// <summary>The marks that lie on the picture of a map: where the role is, the bosses, and people with something to offer.</summary>
public class RadarFlags
{
    private const float Interval = 1;

    private static readonly Vector2 Size = RadarManager.size_mapImage_minmap;
    private static readonly Vector3 PeopleScale = new(0.8f, 0.8f, 0.8f);

    private readonly UIPool bosses;
    private readonly UIPool people;
    private readonly RectTransform self;
    private float m_deltaTime;
    private int knownPeople;
    private Vector2 shownPlace;
    private float shownTurn;

    public RadarFlags(BaseUIBehaviour view)
    {
        self = view.FindComponent<RectTransform>("FlagSelf");
        bosses = new UIPool("RadarFlagMonster", view.FindTransform("FlagMonsters"), false);
        people = new UIPool("RadarFlagNpcs", view.FindTransform("FlagNpcs"), false);
    }

    /// <summary>At a showing of the view.</summary>
    public void Refresh()
    {
        RefreshBosses();
        RefreshPeople();
        Follow();
    }

    /// <summary>In every frame. Whoever stands costs nothing.</summary>
    /// <returns>true when the role has moved</returns>
    public bool Update()
    {
        m_deltaTime += FrameClock.DeltaTime;
        if (m_deltaTime >= Interval)
        {
            m_deltaTime = 0;
            RefreshBosses();
        }
        if (knownPeople != NPCManager.Instance.NPCLogicList.Count)
        {
            RefreshPeople(); // they come into a town after its interface
        }
        return Follow();
    }

    private bool Follow()
    {
        var place = RadarManager.Instance.GetSelfPosInMap(Size);
        var turn = RadarManager.Instance.GetSelfRotationZ();
        if (place == shownPlace && turn == shownTurn)
        {
            return false;
        }
        (shownPlace, shownTurn) = (place, turn);
        self.AnchoredPosition = place;
        self.LocalEulerAngles = new Vector3(0, 0, turn);
        return true;
    }

    private void RefreshBosses()
    {
        bosses.ReUseAll();
        foreach (var boss in WildBossManager.Instance.BossData.Values)
        {
            Place(bosses.Get(), boss.positionX, boss.positionZ);
        }
    }

    /// <summary>Those who trade or have tasks on a board.</summary>
    private void RefreshPeople()
    {
        people.ReUseAll();
        knownPeople = NPCManager.Instance.NPCLogicList.Count;
        foreach (var npc in NPCManager.Instance.NPCLogicList)
        {
            if (!int.TryParse(npc.SceneObject.Name, out var id) || GameTables.Instance.Row<NPC>(id) is not { function: [TransactionNPCManager.SystemId or SystemID.ZeroTask, ..] } row)
            {
                continue;
            }
            if (row.mapPic == 0)
            {
                Log.Warning("npc表没有配置mapPic字段,id=" + id);
            }
            var place = npc.Transform.Position;
            if (Place(people.Get(), place.X, place.Z) is { } flag)
            {
                ResourceManager.SetSprite(flag.GetComponent<Image>(), GameDataUtils.GetIcon(row.mapPic));
                flag.LocalScale = PeopleScale;
            }
        }
    }

    private static RectTransform? Place(SceneObject? flag, float x, float z)
    {
        if (flag?.Transform is not RectTransform rect)
        {
            return null;
        }
        rect.AnchoredPosition = RadarManager.Instance.WorldPosToMapPosWithRotation(x, z, Size);
        return rect;
    }
}
