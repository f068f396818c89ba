namespace Practice;

/// <summary>Energy comes back by the clock up to a limit, and can be filled up for money.</summary>
public sealed partial class ElementBall
{
    /// <summary>Seconds for one point.</summary>
    private int Pause => Setting("powerTime").num;

    private int Limit => Setting("powerTopLine").num;

    /// <summary>What has come back since the last look.</summary>
    private void Rest(BallProgress ball)
    {
        ball.RestsSince = Math.Min(ball.RestsSince, server.Time.Second); // the clock may have been set back
        int gained = (server.Time.Second - ball.RestsSince) / Pause;
        ball.Energy = Math.Max(ball.Energy, Math.Min(Limit, ball.Energy + gained));
        ball.RestsSince = ball.Energy >= Limit ? server.Time.Second : ball.RestsSince + (gained * Pause);
    }

    private int UntilRecovery(BallProgress ball) => ball.Energy >= Limit ? 0 : ball.RestsSince + Pause - server.Time.Second;

    private void Spend(Player player, BallProgress ball)
    {
        if (ball.Energy < 1)
        {
            throw new Refusal(Status.EXPLORE_ENERGY_USED_UP);
        }

        ball.Energy--;
        TellEnergy(player, ball);
        Recover(player);
    }

    private void TellEnergy(Player player, BallProgress ball) =>
        player.Tell(new ExploreEnergyChangedNty { exploreEnergy = ball.Energy, residueRecoverTime = UntilRecovery(ball) });

    /// <summary>Tells the client of each point at its second, until there are enough.</summary>
    private void Recover(Player player)
    {
        var ball = Of(player.Role);
        if (ball.Energy < Limit && recovering.Add(player))
        {
            player.At(ball.RestsSince + Pause, () =>
            {
                recovering.Remove(player);
                TellEnergy(player, Of(player.Role));
                Recover(player);
            });
        }
    }

    private RecoveryToFullEnergyRes Refill(Player player, RecoveryToFullEnergyReq ask)
    {
        var (ball, today) = (Of(player.Role), Daily.Of(player, Kind));
        if (today.Bought >= Pick("buyTimes", player.Role.VipLevel))
        {
            throw new Refusal(Status.PURCHASE_NUM_UP_TO_LIMITED);
        }

        player.Pay(Currency.Diamond, Pick("powerMoney", today.Bought));
        today.Bought++;
        ball.Energy += Setting("powerNum").num;
        TellEnergy(player, ball);
        return new RecoveryToFullEnergyRes { purchaseNum = today.Bought };
    }

    /// <summary>Beyond the end of the list its last entry counts.</summary>
    private int Pick(string key, int index)
    {
        string[] list = Setting(key).value.Split(';');
        return int.Parse(list[Math.Min(index, list.Length - 1)], System.Globalization.CultureInfo.InvariantCulture);
    }
}
