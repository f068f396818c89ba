using GameData;

namespace Game;

/// <summary>Which scenes are towns.</summary>
public partial class CityManager
{
    /// <summary>The field of a guild: a town for its members.</summary>
    public static int GuildFieldSceneID = 4000;

    private const int FirstCitySceneID = 10001;

    /// <summary>A town of this kind belongs to the war of the guilds.</summary>
    private const int GuildWarMapType = 4;

    private static CityManager instance;

    private readonly List<int> allCityScenes = [];

    public static CityManager Instance => instance ??= new CityManager();

    /// <summary>0 outside of towns.</summary>
    public int CurrentCityID
    {
        get
        {
            var scene = MySceneManager.Instance.CurSceneID;
            return IsCityScene(scene) ? scene : 0;
        }
    }

    public ZhuChengPeiZhi? CurrentCityData => CurrentCityID == 0 ? null : DataReader<ZhuChengPeiZhi>.Get(CurrentCityID);

    public void Init()
    {
        allCityScenes.Add(FirstCitySceneID);
        allCityScenes.AddRange(DataReader<ZhuChengPeiZhi>.DataList.Select(town => town.scene));
    }

    public void Release() => allCityScenes.Clear();

    public bool IsMainCityScene(int sceneID) => allCityScenes.Contains(sceneID);

    public bool IsCityScene(int sceneID) => IsGuildFieldScene(sceneID) || IsMainCityScene(sceneID);

    public bool IsGuildFieldScene(int sceneID) => sceneID == GuildFieldSceneID;

    public bool IsGuildWarCityScene(int sceneID) => DataReader<ZhuChengPeiZhi>.Get(sceneID)?.mapType == GuildWarMapType;
}
