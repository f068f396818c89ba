/*
 * Plans and runs the preloading for a scene. Callers first fill the static sets through the
 * Extract and AddPreload methods; the sets drop duplicates and stay filled until
 * ClearResourcesMap. InitResourceCounter then turns them into a weighted total, and
 * PreloadAllResource queues one action per kind. LoadEach asks for the assets of a kind,
 * LoadSuccessWithCheck books the answers in ResWeight, and the last answer of a kind lets
 * JustLoadNextResource take the next action. What is planned after InitResourceCounter is missing
 * from the total, so keep to this order.
 */
using GameData;
using ResType = Game.ResWeight.ResType;

namespace Game;

/// <summary>
/// Loads what the coming scene needs while the loading screen is up: five kinds of assets, one kind after another,
/// all of a kind at once. Every answer, also a failure, moves the bar.
/// </summary>
public class LoadingRes
{
    private static readonly HashSet<int> m_load_fxIds = new();
    private static readonly HashSet<int> m_load_modelIds = new();
    private static readonly HashSet<string> m_load_uiprefabs = new();
    private static readonly HashSet<string> m_load_uiatlas = new();
    private static readonly HashSet<string> m_load_spines = new();

    /// <summary>
    /// A sum of weights, not a number of assets; 0 means that nothing is planned.
    /// </summary>
    public static int total_resource_num;
    public static int finish_resource_num;

    /// <summary>All atlases are planned once a run.</summary>
    private static bool IsLoadAtlasOfAllUi;

    private readonly Queue<Action> m_preload_resource_actions = new();

    /// <summary>Counts the loads: answers that belong to one that was given up don't move the next one's bar.</summary>
    private int current;

    public static LoadingRes Instance { get; } = new();

    /// <summary>
    /// Also empties the plan, so it has to run before anything is planned for the scene.
    /// </summary>
    public void ResetLoadDatas()
    {
        DataReader<Scene>.Init();
        DataReader<GameData.Action>.Init();
        DataReader<ActionBoss>.Init();
        DataReader<ActionMonster>.Init();
        DataReader<MonsterAttr>.Init();
        ClearResourcesMap();
    }

    public void ClearResourcesMap()
    {
        m_load_fxIds.Clear();
        m_load_modelIds.Clear();
        m_load_uiprefabs.Clear();
        m_load_uiatlas.Clear();
        m_load_spines.Clear();
    }

    public void ExtractInstanceAtlasOfAllUi()
    {
        // The flag outlives ClearResourcesMap: atlases cleared from the plan are not planned again
        // by a later call. Clear first, then call this.
        if (SystemConfig.IsPreloadAllUiAtlas && !IsLoadAtlasOfAllUi)
        {
            IsLoadAtlasOfAllUi = true;
            m_load_uiatlas.UnionWith(PreviousLoadingRes.GetAllAtlas());
        }
    }

    public void AddPreloadModelID(int id) => m_load_modelIds.Add(id);

    public void AddPreloadFxID(int id)
    {
        if (id != 0)
        {
            m_load_fxIds.Add(id);
        }
    }

    public void AddPreloadSpineID(int id)
    {
        // An id without a row adds nothing. The set holds names, so two ids that share a name are
        // loaded and counted once.
        if (GameTables.Instance.Row<FXSpine>(id) is { } row)
        {
            m_load_spines.Add(row.name);
        }
    }

    public void ExtractCityUiPrefab() => PlanViews("TownUI", "CurrenciesUI", "RoleUI", "BattleTypeUI");

    /// <summary>The town has no skeletal effects of its own to prepare.</summary>
    public void ExtractCityFXSpines()
    {
    }

    public void ExtractInstanceUiPrefab() => PlanViews("BattleUI", "BattlePassUI", "BattleLoseUI");

    /// <summary>The effects of battle have ids in these ranges.</summary>
    public void ExtractInstanceFXSpines()
    {
        if (Application.Platform == Platform.IPhone)
        {
            return;
        }
        foreach (var row in DataReader<FXSpine>.DataList)
        {
            // Both ends of each range are left out: 201 to 299, 401 to 499 and 501 to 599 match,
            // while 500 does not.
            if (row.id is > 200 and < 300 or > 400 and < 500 or > 500 and < 600)
            {
                m_load_spines.Add(row.name);
            }
        }
    }

    public void InitResourceCounter()
    {
        // Must change before the new load starts. If a load with number 1 still waits for two
        // models, the number becomes 2 here, and their answers, which remember 1, are dropped in
        // LoadEach.
        current++;
        ResetResourceCounter();
        ClearIllegalData();
        ResWeight.ResetAll();
        CalTotalNum();
    }

    public void PreloadAllResource()
    {
        // Without assets no answer would ever come, so Loading is told here, once and with weight
        // 0.
        if (total_resource_num == 0)
        {
            Loading.Instance.PreloadFinish(0);
            return;
        }
        // A load that was given up may have left actions behind; they would run ahead of the new
        // ones.
        m_preload_resource_actions.Clear();
        m_preload_resource_actions.Enqueue(() => PreloadModel(ResType.model));
        m_preload_resource_actions.Enqueue(() => PreloadFX(ResType.fx));
        m_preload_resource_actions.Enqueue(() => PreloadUiPrefab(ResType.uiprefab));
        m_preload_resource_actions.Enqueue(() => PreloadSpines(ResType.spine));
        m_preload_resource_actions.Enqueue(() => PreloadUiAtlas(ResType.uiatlas));
        JustLoadNextResource(ResType.none);
    }

    private static void PlanViews(params string[] names)
    {
        // The last call wins: planning the battle's views drops those of the town.
        m_load_uiprefabs.Clear();
        m_load_uiprefabs.UnionWith(names);
    }

    private static void ResetResourceCounter() => total_resource_num = finish_resource_num = 0;

    private static void ClearIllegalData() => m_load_fxIds.Remove(0);

    private static void CalTotalNum()
    {
        ResWeight.total_model = m_load_modelIds.Count * ResWeight.weight_model;
        ResWeight.total_fx = m_load_fxIds.Count * ResWeight.weight_fx;
        ResWeight.total_uiprefab = m_load_uiprefabs.Count * ResWeight.weight_uiprefab;
        ResWeight.total_uiatlas = m_load_uiatlas.Count * ResWeight.weight_uiatlas;
        ResWeight.total_spine = m_load_spines.Count * ResWeight.weight_spine;
        // Adds to the old value, so ResetResourceCounter has to come first. For example, three
        // models of weight 2 and one effect of weight 5 would give 3 * 2 + 5 = 11.
        total_resource_num += ResWeight.total_model + ResWeight.total_fx + ResWeight.total_uiprefab
            + ResWeight.total_uiatlas + ResWeight.total_spine;
    }

    private void JustLoadNextResource(ResType finish_type)
    {
        if (finish_type != ResType.none)
        {
            Log.Info("=====================>load resource finish, type = " + finish_type);
        }
        // The action leaves the queue before it runs, because with cached assets it can come back
        // into this method before it returns. On an empty queue nothing more happens; the end is
        // not reported from here.
        if (m_preload_resource_actions.TryDequeue(out var next))
        {
            next();
        }
    }

    /// <summary>An id without a row has no path, which is answered at once.</summary>
    private void PreloadModel(ResType type) => LoadEach(type, m_load_modelIds, (id, answer) =>
        AssetManager.LoadAssetWithPool(DataReader<AvatarModel>.Get(id)?.path, answer));

    private void PreloadFX(ResType type) => LoadEach(type, m_load_fxIds, (id, answer) =>
        AssetManager.LoadAssetWithPool(DataReader<Fx>.Get(id)?.path, answer));

    private void PreloadUiPrefab(ResType type) => LoadEach(type, m_load_uiprefabs, AssetManager.LoadAssetOfUI);

    private void PreloadSpines(ResType type) => LoadEach(type, m_load_spines, (name, answer) =>
        AssetManager.AssetOfSpineManager.LoadAssetWithPool(FileSystem.GetPathOfSpine(name), answer));

    private void PreloadUiAtlas(ResType type) => LoadEach(type, m_load_uiatlas, AssetManager.AssetOfTPManager.Instance.LoadAtlas);

    /// <summary>A copy is walked: cached assets answer at once, and the last answer starts the next kind.</summary>
    private void LoadEach<T>(ResType type, HashSet<T> planned, Action<T, Action<bool>> load)
    {
        // A kind that already counts as finished gets no answer that could start the next one, so
        // the chain is carried on from here. Passing none keeps it out of the log.
        if (ResWeight.IsLoadFinished(type))
        {
            JustLoadNextResource(ResType.none);
            return;
        }
        var started = current;
        foreach (var item in planned.ToArray())
        {
            load(item, Answer);
        }

        void Answer(bool isLoaded)
        {
            // The result itself is ignored: a missing asset has to count as well, or its kind
            // would never be finished and the kinds after it would not start.
            if (started == current)
            {
                LoadSuccessWithCheck(type);
            }
        }
    }

    private void LoadSuccessWithCheck(ResType type)
    {
        // The bar moves before the check, because the check may start the next kind, whose cached
        // assets report their own weights at once.
        Loading.Instance.PreloadFinish(ResWeight.GetWeight(type));
        ResWeight.LoadSuccess(type);
        if (ResWeight.IsLoadFinished(type))
        {
            JustLoadNextResource(type);
        }
    }
}
