using GameData;

namespace Game;

// Wings on the back; a crown, a magic treasure and a halo that float around the role, as high as its career is tall.
public partial class EquipCustomization
{
    private const string wing_node = "wing_fx_node";
    private const string ornament_node = "foot_fx_node";

    private const int MadWarrior = 4;
    private const int Engineer = 7;
    private const int Thug = 8;

    private readonly Part wing = new();
    private readonly Part huangGuan = new();
    private readonly Part faBao = new();
    private readonly Part guangHuan = new();
    private readonly Part[] parts;

    public EquipCustomization() => parts = [wing, huangGuan, faBao, guangHuan];

    public bool IsShowWing { get => wing.IsShown; set => wing.IsShown = value; }

    public bool IsShowHuangGuan { get => huangGuan.IsShown; set => huangGuan.IsShown = value; }

    public bool IsShowFaBao { get => faBao.IsShown; set => faBao.IsShown = value; }

    public bool IsShowGuangHuan { get => guangHuan.IsShown; set => guangHuan.IsShown = value; }

    /// <summary>0 for none.</summary>
    public int GetModelIdOfWing() => wing.Id;

    /// <summary>The old wings stay until the new ones are there.</summary>
    /// <param name="wingModelId">0 takes them off</param>
    public void EquipWingOn(int wingModelId)
    {
        if (wingModelId < 1)
        {
            wing.TakeOff();
            return;
        }
        if (GameTables.Instance.Row<WingBody>(wingModelId) is not { } row)
        {
            Log.Error("GameData.WingBody no find, wingId = " + wingModelId);
            return;
        }
        PutOn(wing, wingModelId, row.templatePath, wing_node, SetWingAnimator);
    }

    /// <param name="key">a model; 0 takes it off, as the next two</param>
    /// <param name="iJobTypeID">the career</param>
    public void EquipHuangGuanOn(int key, int iJobTypeID) => EquipOrnament(huangGuan, key, iJobTypeID);

    public void EquipFaBaoOn(int key, int iJobTypeID) => EquipOrnament(faBao, key, iJobTypeID);

    /// <summary>Who rides has none: it would lie around the mount.</summary>
    public void EquipGuangHuanOn(int key, int iJobTypeID) => EquipOrnament(guangHuan, ActorTarget is ActorPuppet ? 0 : key, iJobTypeID);

    private void EquipOrnament(Part part, int model, int career)
    {
        part.TakeOff();
        if (model < 1 || OrnamentMgrManager.FindBinFileMagicByModelID(model) is not { } row)
        {
            return;
        }
        if (GameTables.Instance.Row<AvatarModel>(model) is not { } look)
        {
            Log.Error("GameData.AvatarModel no find, ornament = " + model);
            return;
        }
        PutOn(part, model, look.path, ornament_node, shown => shown.Transform.LocalPosition = Vector3.UnitY * GetHeight(row, career));
    }

    private void PutOn(Part part, int id, string path, string node, Action<SceneObject> place)
    {
        part.Id = id;
        AssetManager.LoadAssetWithPool(path, _ =>
        {
            if (part.Id != id || ActorTarget == null || GetInstantiate(path) is not { } model)
            {
                return;
            }
            part.Show(model);
            Hang(model, node);
            place(model);
            TellTarget();
        });
    }

    /// <summary>Metres above the feet. Riders sit higher, and the views of roles have a camera of their own.</summary>
    private float GetHeight(Magic row, int career) => (ActorTarget, career) switch
    {
        (ActorPuppet, MadWarrior) => row.ride_high4,
        (ActorPuppet, Engineer) => row.ride_high7,
        (ActorPuppet, Thug) => row.ride_high8,
        (ActorModel, MadWarrior) => row.roleshow_high4,
        (ActorModel, Engineer) => row.roleshow_high7,
        (ActorModel, Thug) => row.roleshow_high8,
        (_, MadWarrior) => row.high4,
        (_, Engineer) => row.high7,
        (_, Thug) => row.high8,
        _ => 0,
    };

    /// <summary>Wings beat as their owner moves, and a rider's as his mount does.</summary>
    private void SetWingAnimator(SceneObject model)
    {
        if (Wearer?.Actor is { } actor)
        {
            actor.WingAnimator = model.GetComponentInChildren<Animator>(true);
            actor.PlayWing();
        }
    }

    /// <summary>One model at one node.</summary>
    private sealed class Part
    {
        public int Id;

        private SceneObject? model;

        public bool IsShown
        {
            get;
            set
            {
                field = value;
                if (model is not null && model)
                {
                    model.SetActive(value);
                }
            }
        } = true;

        public void Show(SceneObject next)
        {
            Clear();
            model = next;
            next.SetActive(IsShown);
        }

        /// <summary>Also what still loads doesn't come.</summary>
        public void TakeOff()
        {
            Clear();
            Id = 0;
        }

        public void Clear()
        {
            if (model is not null && model)
            {
                model.SetActive(false);
                EngineObject.Destroy(model);
            }
            model = null;
        }
    }
}
