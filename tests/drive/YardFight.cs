using Game;
using Play;

namespace Drive;

/// <summary>Enters the yard and fights its waves with the keys of a player.</summary>
internal sealed class YardFight(Person player, DesktopHand hand, Action<string> take)
{
    private const int Yard = 10198;

    private readonly KeyFighter fighter = new(player, hand);
    private bool? hasWon;

    public void Play()
    {
        void onFinish(bool isWon) => hasWon = isWon;
        EventDispatcher.AddListener<bool>(LocalInstanceEvent.LocalInstanceFinish, onFinish);
        Enter();
        take("yard");
        var wave = 0;
        while (hasWon == null)
        {
            if (LocalInstanceHandler.Instance.CurrentBatch != wave && KeyFighter.IsNearEnemy)
            {
                wave = LocalInstanceHandler.Instance.CurrentBatch;
                fighter.Fight(6);
                take($"wave-{wave}");
            }
            fighter.Fight(1);
        }
        fighter.Stop();
        take(hasWon == true ? "won" : "lost");
        player.Step(45);
        take("after-the-fight");
        EventDispatcher.RemoveListener<bool>(LocalInstanceEvent.LocalInstanceFinish, onFinish);
    }

    private void Enter()
    {
        InstanceManager.ChangeInstanceManager(Yard, true);
        InstanceManager.SimulateEnterField((int)InstanceType.ClientTest, null);
        InstanceManager.SimulateSwicthMap(Yard, LocalInstanceHandler.Instance.CreateSelfInfo(Yard), null, 0);
        player.WaitFor("the fight", () => LocalInstanceHandler.Instance.LocalTime > 0 && player.Find("BattleUI") is not null);
    }
}
