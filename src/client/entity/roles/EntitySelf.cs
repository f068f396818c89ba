/*
 * Holds the role that the player steers and passes its changes on to the rest of the client:
 * several setters also write to the battle blackboard, the title manager, the current instance or
 * the event dispatcher, so an assignment there is more than a store. SetDataByRoleInfo fills in
 * what the login gives, and SetDataByMapObjInfo what a map gives, after which the current instance
 * is told. In between, network listeners and common-info updates change single values. Moves and
 * turns that arrive through NetMoveEx and NetRotateEx are dropped.
 */
using System.Diagnostics.CodeAnalysis;
using Package;

namespace Game;

/// <summary>The player's own role. It lives from the login on and goes from map to map.</summary>
public partial class EntitySelf : EntityPlayer
{
    public EntitySelf()
    {
        // The delegate goes in together with the object, so it is in place before
        // SetDataByRoleInfo assigns the first city attributes.
        CityBaseAttrs = new CityBaseAttrs { AttrChangedDelegate = OnCityAttrChanged };
        InitCommonInfoUpdateData();
    }

    public RoleGenderType.GENDER_TYPE Gender { get; private set; }

    public int LoginTimes { get; private set; }

    /// <summary>Seconds since 1970, as the next two.</summary>
    public int LoginTime { get; private set; }

    public int LastLoginTime { get; private set; }

    public int LastLogoutTime { get; private set; }

    /// <summary>Seconds that the talents of pets add to the time as a pet.</summary>
    public float TotalFuseTimePlus { get; set; }

    /// <summary>Action points that the talents of pets give at the start of a fight.</summary>
    public int TotalBeginActPoint { get; set; }

    public override bool IsEntitySelfType => true;

    public override bool IsClientDominate => true;

    public override int LayerEntityNumber => 1;

    public override string Name
    {
        get => base.Name;
        set => BattleBlackboard.Instance.SelfName = base.Name = value;
    }

    public override int TypeID
    {
        get => base.TypeID;
        set
        {
            // Compared before the store; afterwards both sides would be equal and the AI would
            // never be reset. Setting the same type again broadcasts nothing.
            var isNew = value != base.TypeID;
            base.TypeID = value;
            if (isNew)
            {
                EventDispatcher.Broadcast(AIManagerEvent.ResetSelfAI);
            }
        }
    }

    public override int ModelID
    {
        get => base.ModelID;
        set
        {
            base.ModelID = value;
            BattleBlackboard.Instance.SelfHead = IconID;
        }
    }

    [AllowNull]
    public override MapObjDecorations Decorations
    {
        get => base.Decorations;
        set
        {
            base.Decorations = value;
            // Reads the property back instead of using value, which may be null; this relies on
            // the base getter returning an object even then.
            EventDispatcher.Broadcast(ExteriorArithmeticUnitEvent.WingChanged, Decorations.wingId, Decorations.wingLv, Decorations.wingHidden);
        }
    }

    public override int TitleID
    {
        // The title lives in TitleManager alone; the base property is neither read nor written
        // here.
        get => TitleManager.Instance.OwnCurrId;
        set => TitleManager.Instance.OwnCurrId = value;
    }

    public override string GuildTitle => GuildManager.Instance.GetGuildTitle();

    public override int Camp
    {
        get => base.Camp;
        set
        {
            var old = base.Camp;
            base.Camp = value;
            // The billboards of the others are reset only on a real change, and after the new camp
            // is stored, so that they can be drawn against it. The role's own is left out.
            if (value != old)
            {
                EntityWorld.Instance.AllEntities.Values.FindAll(other => other != this).ForEach(static other => other.ResetBillBoard());
            }
            // Called on every assignment, even when old and value are equal; a handler that cares
            // has to compare them.
            InstanceManager.CurrentInstance.SelfCampChanged(old, value);
        }
    }

    public override List<long> OwnedIDs
    {
        get => base.OwnedIDs;
        set
        {
            base.OwnedIDs = value;
            BattleBlackboard.Instance.SelfPetNum = base.OwnedIDs.Count;
        }
    }

    /// <summary>What the login tells; place and look come with the first map.</summary>
    public void SetDataByRoleInfo(RoleInfo info)
    {
        // These go through the properties, so their side effects run in this order: a new TypeID
        // resets the AI while ModelID still holds its former value. Without cityInfo the city
        // attributes stay as they were.
        ID = info.roleId;
        Name = info.roleName;
        Lv = info.lv;
        Exp = info.exp;
        ExpLmt = info.expLmt;
        TypeID = info.typeId;
        ModelID = info.modelId;
        Gender = info.gender;
        TypeRank = info.rankValue;
        LoginTimes = info.loginTimes;
        LoginTime = info.loginTime;
        LastLoginTime = info.lastLoginTime;
        LastLogoutTime = info.lastLogoutTime;
        if (info.cityInfo != null)
        {
            CityBaseAttrs.AssignAllAttrs(info.cityInfo);
        }
    }

    /// <summary>The login on a server that several servers share.</summary>
    public void UpdateDataByRoleInfoForKuaFu(RoleInfo info)
    {
        // Takes over nothing but the server's id; the rest of info is ignored.
        ServerID = info.game_id;
        EventDispatcher.Broadcast(EventNames.OnGetRoleAttrChangedNty);
    }

    /// <param name="theClientModelID">a model that the role is changed into, or 0</param>
    public void SetDataByMapObjInfo(MapObjInfo? info, bool isClientCreate, int theClientModelID)
    {
        // Set before the map's data, so that the changed body already counts when the look is
        // worked out from them. A 0 ends an earlier change, whereas the overload with two
        // parameters leaves it alone.
        ExteriorUnit.ClientModelID = theClientModelID;
        SetDataByMapObjInfo(info, isClientCreate);
    }

    public override void SetDataByMapObjInfo(MapObjInfo? info, bool isClientCreate)
    {
        // Entering a map is a revival plus the notice to the instance; a revival alone doesn't
        // send SelfInitEnd.
        SetDataByMapObjInfoOnRelive(info, isClientCreate);
        InstanceManager.CurrentInstance.SelfInitEnd(this);
    }

    public override void SetDataByMapObjInfoOnRelive(MapObjInfo? info, bool isClientCreate)
    {
        // Has to be the base's SetDataByMapObjInfo: the override above calls this method, so
        // without "base." the two would call each other without end.
        base.SetDataByMapObjInfo(info, isClientCreate);
        EnableAutoSendPos();
    }

    protected override ISubSystem[] CreateSubSystems() =>
        [new SelfAIManager(), new SelfBattleManager(), new SelfBuffManager(), new ConditionManager(), new SelfSkillManager(), new WarningManager()];

    protected override void AddNetworkListener()
    {
        base.AddNetworkListener();
        NetworkManager.AddListenEvent<AllAttrPush>(UpdateAllAttr, ServerType.Data);
        NetworkManager.AddListenEvent<DisplayAttrChangedNty>(DisplayAttrChange, ServerType.Data);
        NetworkManager.AddListenEvent<FightingChangedNty>(ChangeFighting, ServerType.Data);
        EventDispatcher.AddListener(CityManagerEvent.EnteredCity, CheckContinueNavigationOnSceneChanged);
        AddNetworkMoveRotateTeleportGoUpAndDownListener();
        AddNetworkDecorationChangedListener();
        AddNetworkCommonInfoChangedListener();
    }

    protected override void RemoveNetworkListener()
    {
        base.RemoveNetworkListener();
        NetworkManager.RemoveListenEvent<AllAttrPush>(UpdateAllAttr, ServerType.Data);
        NetworkManager.RemoveListenEvent<DisplayAttrChangedNty>(DisplayAttrChange, ServerType.Data);
        NetworkManager.RemoveListenEvent<FightingChangedNty>(ChangeFighting, ServerType.Data);
        EventDispatcher.RemoveListener(CityManagerEvent.EnteredCity, CheckContinueNavigationOnSceneChanged);
        RemoveNetworkDecorationChangedListener();
        RemoveNetworkCommonInfoChangedListener();
    }

    /// <summary>The player knows the way of its own role better.</summary>
    protected override void NetMoveEx(short state, MapObjectMoveNtyEx? down)
    {
    }

    /// <summary>
    /// The base isn't called, so a turn reported here has no effect, just as with a move.
    /// </summary>
    protected override void NetRotateEx(short state, MapObjectRotateNtyEx? down)
    {
    }

    /// <summary>
    /// Runs from the constructor, so it may use only what is set up by then. It ties TransformId to
    /// UpdateClientModelID.
    /// </summary>
    protected override void InitCommonInfoUpdateData() =>
        InitCommonInfoGroupUpdateData(UpdateClientModelID, KVType.ENUM.TransformId);

    private void UpdateClientModelID(Dictionary<KVType.ENUM, int> numbers, Dictionary<KVType.ENUM, string> texts)
    {
        // An update without TransformId leaves the body as it is; one with 0 gives the role its
        // usual look back, since the exterior unit heeds only a client model other than 0.
        if (numbers.TryGetValue(KVType.ENUM.TransformId, out var model))
        {
            ExteriorUnit.ClientModelID = model;
        }
    }
}
