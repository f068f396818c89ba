using GameData;

namespace Game;

/// <summary>
/// Gets the first start ready for the login: the tables that everything needs, parsed on all processors, then the
/// resources that stay for the whole run; shaders and spare town players beside them. One bar shows all of it.
/// </summary>
public class LoginLoadingRes : Behaviour
{
    private const int entityCityPlayerCount = 100;
    private const int BattleCoverEffect = 3501;

    /// <summary>Milliseconds.</summary>
    private const int BattleCoverTime = 5000;

    private static readonly float[] LoadProgressWeight = [0.6f, 0.3f, 0.05f, 0.05f];

    /// <summary>The game doesn't begin with one of them damaged.</summary>
    internal static readonly ITableReader[] Tables =
    [
        DataReader<ReleaseResWhiteLists>.Reader, DataReader<FXSpine>.Reader, DataReader<Fx>.Reader, DataReader<UINameTable>.Reader,
        DataReader<MonsterRefresh>.Reader, DataReader<BoCiBiao>.Reader, DataReader<Monster>.Reader, DataReader<AvatarModel>.Reader,
        DataReader<JuQingZhiYinBuZou>.Reader, DataReader<RoleAi>.Reader, DataReader<Condition>.Reader, DataReader<Effect>.Reader,
        DataReader<CameraAnimation>.Reader, DataReader<Buff>.Reader, DataReader<Skill>.Reader, DataReader<ActionFuse>.Reader,
        DataReader<FuBenJiChuPeiZhi>.Reader, DataReader<ZhuoYueShuXing>.Reader, DataReader<Audio>.Reader, DataReader<ChuanSongMenNPC>.Reader,
        DataReader<YeWaiGuaiWu>.Reader, DataReader<zZhuangBeiSheZhi>.Reader, DataReader<FuMoDaoJuShuXing>.Reader, DataReader<wingLv>.Reader,
        DataReader<wings>.Reader, DataReader<SShenBingPeiZhi>.Reader, DataReader<VipDengJi>.Reader, DataReader<VipXiaoGuo>.Reader,
        DataReader<HuoDongZhongXin>.Reader, DataReader<ZhuanZhiJiChuPeiZhi>.Reader, DataReader<Audio2UI>.Reader, DataReader<UIWidgetTable>.Reader,
        DataReader<MonsterAttr>.Reader, DataReader<DiaoLuo>.Reader, DataReader<Scene>.Reader,
    ];

    private readonly float[] LoadProgress = new float[LoadProgressWeight.Length];
    private readonly Lock LoadingLock = new();

    /// <summary>The smallest first. Everybody takes from one end, so that the large ones begin early.</summary>
    private List<GameDataLoadWrap> LoadWrapList = [];
    private int LoadingIndex = -1;
    private int LoadingIndexDescend;
    private int LoadedCount;
    private volatile bool IsProgressChange;

    /// <summary>Resources that the second stage waits for; those that load them count.</summary>
    public static int total_res_count;
    private static int total_res_count_loaded;

    public enum LoadType
    {
        Data = 0,
        Resource = 1,
        WarmUpShader = 2,
        Entity = 3,
    }

    public static LoginLoadingRes? Instance { get; private set; }

    /// <summary>A bit for each stage.</summary>
    public int AllEndFlag => (1 << LoadProgressWeight.Length) - 1;

    /// <summary>The bits of the stages that are over.</summary>
    public int LoadEndFlag { get; private set; }

    public static void Init(SceneObject root)
    {
        if (Instance != null)
        {
            throw new InvalidOperationException("LoginLoadingRes 已经存在");
        }
        Instance = root.AddComponent<LoginLoadingRes>();
    }

    public static void Uninit()
    {
        if (Instance == null)
        {
            throw new InvalidOperationException("LoginLoadingRes 单例不存在");
        }
        Destroy(Instance);
        Instance = null;
    }

    /// <summary>A resource was loaded, or couldn't be.</summary>
    public static void PreloadResourceFinish()
    {
        total_res_count_loaded++;
        if (Instance is { } loading)
        {
            loading.UpdateProgressToResource();
        }
    }

    public bool IsPreloadEnd() => LoadEndFlag == AllEndFlag;

    public bool IsLoadEnd(LoadType stage) => (LoadEndFlag & 1 << (int)stage) != 0;

    /// <summary>The first fight shall not wait for its view and for the effect that opens it.</summary>
    public void PreAwake()
    {
        var root = UINodesManager.NormalUIRoot!;
        var effect = FXSpineManager.Instance.PlaySpine(BattleCoverEffect, root, "", 2001, layer: LayerSystem.Layers.CameraRange);
        TimerHeap.AddTimer(BattleCoverTime, 0, () => FXSpineManager.Instance.DeleteSpine(effect, true));
        UIManagerControl.Instance.InstantiateUI("BattleUI", root, static made =>
        {
            made?.Transform.SetAsFirstSibling();
            made?.SetActive(false);
        });
    }

    protected override void Awake()
    {
        total_res_count = total_res_count_loaded = 0;
        StartTables();
        StartShaders();
        StartEntities();
    }

    protected override void Update()
    {
        if (!IsLoadEnd(LoadType.Data))
        {
            CheckTables();
        }
        if (IsProgressChange)
        {
            IsProgressChange = false;
            PreloadingUIView.SetProgressInSmooth(LoadProgress.Zip(LoadProgressWeight, (progress, weight) => progress * weight).Sum());
        }
    }

    private void SetProgress(LoadType stage, float progress)
    {
        if (LoadProgress[(int)stage] != progress)
        {
            LoadProgress[(int)stage] = progress;
            IsProgressChange = true;
        }
    }

    private void SetLoadEnd(LoadType stage) => LoadEndFlag |= 1 << (int)stage;

    private void StartTables()
    {
        LoadWrapList = Tables
            .Select(table => (Table: table, table.LoadData()?.Bytes))
            .Where(file => file.Bytes != null)
            .Select(file => new GameDataLoadWrap(file.Table, file.Bytes!))
            .OrderBy(wrap => wrap.GameDataContent.Length)
            .ToList();
        LoadingIndexDescend = LoadWrapList.Count;
        Run(() =>
        {
            // One after another: threads that build codecs at the same time only wait for each other.
            LoadWrapList.FindAll(static wrap => wrap.GameDataContent.Length > 0).ForEach(static wrap => wrap.GameDataType.PrepareSerializer());
            var helpers = Application.Platform == Platform.IPhone ? 0 : Device.ProcessorCount - 1;
            for (var i = 0; i < helpers; i++)
            {
                Run(() => ParseAll(GetNextDescend));
            }
            ParseAll(GetNext);
        });
    }

    private static void Run(Action work) => new Thread(() => work()) { IsBackground = true, Priority = ThreadPriority.Highest }.Start();

    /// <summary>A table that can't be parsed counts too: the login goes on without it.</summary>
    private void ParseAll(Func<GameDataLoadWrap?> takeNext)
    {
        while (takeNext() is { } wrap)
        {
            try
            {
                wrap.GameDataType.InitData(wrap.GameDataContent);
            }
            catch (Exception e)
            {
                Log.Exception(e);
            }
            Interlocked.Increment(ref LoadedCount);
        }
    }

    private GameDataLoadWrap? GetNext()
    {
        lock (LoadingLock)
        {
            return ++LoadingIndex < LoadingIndexDescend ? LoadWrapList[LoadingIndex] : null;
        }
    }

    private GameDataLoadWrap? GetNextDescend()
    {
        lock (LoadingLock)
        {
            return LoadingIndex < --LoadingIndexDescend ? LoadWrapList[LoadingIndexDescend] : null;
        }
    }

    private void CheckTables()
    {
        var count = LoadWrapList.Count;
        var loaded = Volatile.Read(ref LoadedCount);
        if (count > 0)
        {
            SetProgress(LoadType.Data, (float)loaded / count);
        }
        if (loaded < count)
        {
            return;
        }
        LoadWrapList.ForEach(static wrap => wrap.GameDataType.UnloadAsset());
        LoadWrapList.Clear();
        GC.Collect();
        SetLoadEnd(LoadType.Data);
        StartResources();
    }

    /// <summary>The login view loads meanwhile, behind the bar.</summary>
    private void StartResources()
    {
        UIManagerControl.Instance.OpenUI_Async("LoginUI");
        ResourceRegulation.Init();
        ResourceRegulation.Preload();
        UpdateProgressToResource();
    }

    private void UpdateProgressToResource()
    {
        if (total_res_count_loaded >= total_res_count)
        {
            SetLoadEnd(LoadType.Resource);
        }
        SetProgress(LoadType.Resource, total_res_count == 0 ? 1 : (float)total_res_count_loaded / total_res_count);
    }

    private void StartShaders() => ShaderManager.BeginInit(() => StartRoutine(ShaderManager.WarmUp(
        (loaded, count) => SetProgress(LoadType.WarmUpShader, (float)loaded / count),
        () => SetLoadEnd(LoadType.WarmUpShader))));

    /// <summary>Entering the town shall not have to make its people one by one. The login doesn't wait for them.</summary>
    private void StartEntities()
    {
        Run(() => EntityWorld.Instance.FillCityPlayerEntityPool(entityCityPlayerCount));
        SetProgress(LoadType.Entity, 1);
        SetLoadEnd(LoadType.Entity);
    }

    private record GameDataLoadWrap(ITableReader GameDataType, byte[] GameDataContent);
}
