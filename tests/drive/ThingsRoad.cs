using System.Text;
using Game;
using Play;

namespace Drive;

/// <summary>
/// What winning is good for: a better sword is compared and worn, cloth sold, chests opened, the next level reached. Then the
/// client and the server start anew, and everything must be as it was.
/// </summary>
/// <param name="memory">the file in which the first half leaves what the role owns</param>
internal sealed class ThingsRoad(Person player, Road road, RunningServer server, string memory)
{
    private const string Account = "things";
    private const int FirstStage = 10101;
    private const int FineSword = 401004;
    private const int Cloth = 21001;
    private const int Chest = 20002;
    private const int Pill = 20011;

    private static EntitySelf Self => EntityWorld.Instance.EntSelf!;

    public void Play()
    {
        road.Launch();
        road.LogIn(Account);
        player.WaitFor("the creation of a role", () => player.Find("SelectRoleUI") is not null);
        player.Step(60);
        player.Click("btnCreateRole");
        InstanceManager.AILimitLevel = 1;
        Win();
        Wear();
        UseBag();
        File.WriteAllText(memory, Describe());
    }

    public void ComeBack()
    {
        road.EnterAgain(Account);
        Road.Compare(memory, Describe());
    }

    private void Win()
    {
        player.WaitFor("the fight", () => InstanceManager.CurrentInstanceDataID == FirstStage && player.Find("BtnAuto") is not null, 60);
        player.Click("BtnAuto");
        player.WaitFor("the victory", () => player.Find("CommonBattlePassUI") is not null, 300);
        player.Step(60);
        road.Take("won");
        player.Click("BtnExit", "CommonBattlePassUI");
        WaitForTown();
    }

    /// <summary>Luck may leave the winner without a sword, and a drive can't wait for luck.</summary>
    private void Wear()
    {
        Give(FineSword, 1);
        var power = Self.Fighting;
        LinkNavigationManager.OpenActorUI(null);
        player.WaitFor("the role's view", () => player.Find("ActorUI") is not null);
        player.Step(20);
        road.Take("role");
        player.Click("Btn1", "ActorUI");
        player.Step(20);
        road.Take("compared");
        player.Click("BtnReplace", "EquipDetailedPopUI");
        player.WaitFor("the sword in the hand", () => Self.EquipCustomizationer.GetIdOfWeapon() == FineSword && Self.Fighting > power);
        player.Step(20);
        road.Take("worn");
        player.Click("BtnBack", "CurrenciesUI");
        player.Step(20);
    }

    private void UseBag()
    {
        Give(Cloth, 3);
        Give(Chest, 2);
        Give(Pill, 3);
        LinkNavigationManager.OpenBackpackUI(null);
        player.WaitFor("the backpack", () => player.Find("BackpackUI") is not null);
        player.Step(20);

        var gold = Self.Gold;
        Choose(Cloth);
        player.Click("BtnSell");
        player.Click("BtnRight", "DialogBoxUI");
        Thank("a sale", () => Self.Gold > gold);

        Choose(Chest);
        player.Click("BtnUse");
        Thank("what the chest holds", () => BackpackManager.Instance.OnGetGoodCount(Chest) == 1);

        var level = Self.Lv;
        while (Self.Lv == level)
        {
            Give(Pill, 1);
            Choose(Pill);
            var exp = Self.Exp;
            player.Click("BtnUse");
            Thank("experience", () => (Self.Exp, Self.Lv) != (exp, level));
        }
        road.Take("risen");
        player.Click("BtnBack", "CurrenciesUI");
        player.Step(60);
        CloseLevels();
        road.Take("rich");
    }

    private void Give(int item, int count)
    {
        var owned = BackpackManager.Instance.OnGetGoodCount(item);
        server.Do(server => server.Players[0].Give(item, count));
        player.WaitFor($"item {item}", () => BackpackManager.Instance.OnGetGoodCount(item) > owned);
        player.Step(2);
    }

    private void Choose(int item)
    {
        player.Click("Contair_Item " + BackpackViewModel.Instance!.BackpackItems.ToList().FindIndex(cell => cell.ItemId == item));
        player.Step(5);
    }

    private void Thank(string what, Func<bool> hasCome)
    {
        player.WaitFor(what, hasCome);
        player.Step(60);
        CloseLevels(); // a new level comes before the thanks
        player.WaitFor("the thanks for " + what, () => player.Find("BtnGet", "RewardUI") is not null);
        player.Step(20);
        road.Take(what.Replace(' ', '-'));
        player.Click("BtnGet", "RewardUI");
        player.Step(20);
    }

    private void WaitForTown()
    {
        player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && player.Find("LoadingUI") is null && player.Find("TownUI") is not null, 60);
        player.Step(90);
        CloseLevels();
    }

    private void CloseLevels()
    {
        while ((player.Find("BtnConfirm", "LevelUpUI") ?? player.Find("BtnConfirm", "PetObtainUI") ?? player.Find("Skip", "PetObtainUI")) is { } confirm)
        {
            player.Click(confirm);
            player.Step(20);
        }
    }

    private static string Describe()
    {
        var text = new StringBuilder($"{Self.Name} {Self.TypeID}: level {Self.Lv}, {Self.Exp} experience, {Self.Gold} gold, {Self.Diamond} diamonds, power {Self.Fighting}");
        text.Append("\nworn ").AppendJoin(' ', EquipmentManager.Instance.ResetWearingIDs().Order());
        text.Append("\nbag ").AppendJoin(' ', BackpackManager.Instance.Bag.OrderBy(goods => goods.GetLongId()).Select(goods => $"{goods.GetItemId()}x{goods.GetCount()}"));
        return text.ToString();
    }
}
