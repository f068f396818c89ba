using Package;

namespace Game;

/// <summary>A box that was won. Once it is ready a press opens it; before that it is a question of the price.</summary>
public class BountyProductionItem : BaseUIBehaviour
{
    private BountyBox box;

    public void UpdateData(ProductionInfo info)
    {
        box = new BountyBox(info, BountyManager.Instance.ProductionTimeMap.GetValueOrDefault(info.uId));
        ResourceManager.SetSprite(FindComponent<Image>("consumeIcon"), BountyBox.CoinIcon);
        ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(box.Row?.baseicon ?? 0));
        ResourceManager.SetSprite(FindComponent<Image>("Quality"), box.QualityFrame);
        SetText("Name", box.Row?.baseName ?? "");
        Tick();
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("ButtonSpeedUp", OnClick);
    }

    protected override void AddListeners() => Listen(TimeManagerEvent.UnscaleSecondPast, Tick);

    private void Tick()
    {
        if (box.Info == null || !SceneObject.ActiveInHierarchy)
        {
            return;
        }
        var isReady = box.IsReady;
        SetText("countdown", box.WriteTimeLeft());
        SetText("Num", isReady ? "" : box.Price.ToString());
        ShowPart("GetRewardTips", isReady);
        ShowPart("consume", !isReady);
        ShowPart("countdownGroup", !isReady);
    }

    private void OnClick()
    {
        if (!box.IsReady)
        {
            BountySpeedupDialog.OpenView()?.UpdateData(box);
        }
        else if (!BackpackManager.Instance.ShowBackpackFull())
        {
            BountyManager.Instance.SendOpenBox(box.Info.uId);
        }
    }
}
