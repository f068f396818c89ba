namespace Game;

/// <summary>The two careers that the role can change to. A press on one shows what it can do and what it asks for.</summary>
public class ChangeCareerUIView : UIBase<ChangeCareerUIView>
{
    private const int Title = 110039;

    private ChangeCareerInfo[] infos = [];
    private ChangeCareerInfo? current;

    /// <summary>The server has told something new of the way to another career.</summary>
    public static void Refresh()
    {
        if (Instance is { isVisible: true } view)
        {
            view.SetCurrentInfo(view.current?.profession ?? 0);
        }
    }

    /// <param name="profession">one that isn't offered, as 0, shows both</param>
    public void SetCurrentInfo(int profession)
    {
        for (var place = 0; place < infos.Length; place++)
        {
            infos[place].SetCareer(ChangeCareerManager.GetChangeCareerID(place));
        }
        current = infos.FirstOrDefault(info => info.profession == profession && profession > 0);
        foreach (var info in infos)
        {
            info.Show(isShown: info.profession > 0 && (current is null || current == info), isExplained: current == info);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        infos = [FindComponent<ChangeCareerInfo>("Layer1Info"), FindComponent<ChangeCareerInfo>("Layer2Info")];
        foreach (var (place, info) in infos.Index())
        {
            info.OnChosen = () => SetCurrentInfo(info.profession);
            info.OnOther = () => SetCurrentInfo(infos[1 - place].profession);
        }
    }

    /// <summary>Whoever has become somebody else goes out to look at himself.</summary>
    protected override void AddListeners() => Listen(ChangeCareerManager.RoleSelfProfessionChange, () =>
    {
        if (isVisible)
        {
            Close();
        }
    });

    /// <summary>A trial leads back to the career that was tried.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        CurrenciesUIViewModel.Instance.SetSubUI(true, ResourceManager.GetCodeSprite(Title), "", GoBack);
        SetCurrentInfo(UIBaseHelp.GetCustomData(prefabName) is int profession ? profession : 0);
    }

    private void GoBack()
    {
        if (current != null)
        {
            SetCurrentInfo(0);
        }
        else
        {
            Close();
            SoundManager.SetBGMFade(true);
        }
    }
}
