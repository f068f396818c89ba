using Package;

namespace Game;

/// <summary>The special fights: guarding, escorting, attacking.</summary>
public class DefendFightManager : BaseSubSystemManager
{
    private const int CarReachedText = 502271;

    /// <summary>Seconds.</summary>
    private const float TipTime = 2;

    public static DefendFightManager Instance { get; } = new();

    public bool IsShowTip => SystemOpenManager.Instance.IsSystemOn(SystemID.SpecialInstance);

    /// <summary>The last one that the server has announced.</summary>
    public int wave { get; private set; }

    /// <summary>So many have got through.</summary>
    public int Carts { get; private set; }

    public override void Release() => (wave, Carts) = (0, 0);

    protected override void AddListener()
    {
        Listen<int, int>(SceneManagerEvent.LoadSceneStart, (_, _) => Release());
        Answer<DefendFightMonsterTipsNty>(down =>
        {
            wave = down.wave;
            Tell(InstanceManager.CurrentInstanceData?.waveShow ?? 0, wave);
            EventDispatcher.Broadcast(EventNames.DefendFightMonsterTipsNty, wave);
        });
        Answer<DefendFightCarReachTipsNty>(down =>
        {
            Carts = down.wave;
            Tell(CarReachedText, Carts);
            EventDispatcher.Broadcast(EventNames.DefendFightCarReachTipsNty, Carts);
        });
    }

    private static void Tell(int text, int count) =>
        UIManagerControl.Instance.ShowBattleToastText(string.Format(GameDataUtils.GetChineseContent(text), count), TipTime);
}
