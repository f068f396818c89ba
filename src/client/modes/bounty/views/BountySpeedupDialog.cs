namespace Game;

/// <summary>A box that isn't ready yet, and what it costs to open it now.</summary>
public class BountySpeedupDialog : UIBase<BountySpeedupDialog>
{
    private const int Title = 513638;
    private const int Question = 513639;
    private const int CancelText = 500012;
    private const int ConfirmText = 500011;

    private BountyBox box;

    public void UpdateData(BountyBox shown)
    {
        box = shown;
        ResourceManager.SetSprite(FindComponent<Image>("CoinIcon"), BountyBox.CoinIcon);
        ResourceManager.SetSprite(FindComponent<Image>("Background"), GameDataUtils.GetIcon(box.Row?.baseicon ?? 0));
        ResourceManager.SetSprite(FindComponent<Image>("Quality"), box.QualityFrame);
        SetText("Name", box.Row?.baseName ?? "");
        Tick();
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("SpeedupButton", Ask);
    }

    protected override void AddListeners() => Listen(TimeManagerEvent.UnscaleSecondPast, Tick);

    private void Tick()
    {
        if (box.Info == null)
        {
            return;
        }
        SetText("countdown", box.WriteTimeLeft());
        SetText("Num", "x" + (box.IsReady ? 0 : box.Price));
    }

    private void Ask()
    {
        var id = box.Info.uId;
        Dialog.Ask(
            Words.Of(Question, FindComponent<Text>("Num").Content, FindComponent<Text>("Name").Content),
            () => BountyManager.Instance.SendAccelerateBox(id), yesButton: ConfirmText, noButton: CancelText, title: Title);
        Close();
    }
}
