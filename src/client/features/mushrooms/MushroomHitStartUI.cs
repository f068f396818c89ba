using Package;

namespace Game;

/// <summary>How many games are left today, and who was best.</summary>
public class MushroomHitStartUI : UIBase<MushroomHitStartUI>
{
    private const int Music = 124;
    private const int DecorationFX = 3625;
    private const int RankTitle = 530944;
    private const int NobodyText = 530385;
    private const int PointsText = 530162;
    private const int TimesText = 340020;
    private const int NoneLeftText = 340023;
    private const int RulesText = 340024;
    private const int RulesTitle = 340025;

    private readonly List<SceneObject> rows = [];
    private Transform m_ranklist;
    private int m_SpineId;

    /// <summary>The game goes on with the music.</summary>
    private bool isEnterGame;

    private static MushroomHitManager Manager => MushroomHitManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        m_ranklist = FindTransform("RankItems");
        SetText("RankTitleText", Words.Of(RankTitle));
        On("BtnTips", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, RulesTitle, RulesText));
        OnSingle("BtnEnter", Enter);
        On("BtnExit", Close);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.MushroomHitInfo, SetTimesText);
        Listen(EventNames.MushroomHitStart, OnMushroomHitStart);
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, Manager.SendGetHitMouseInfoReq);
        Listen<GetHitMouseRankRes>(EventNames.MushroomHitRankInfo, OnMushroomRankInfo);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.Show(false);
        Manager.SendGetHitMouseInfoReq();
        Manager.SendGetHitMouseRankReq();
        SetTimesText();
        PlayMushroomSpine(true);
        isEnterGame = false;
        SoundManager.Instance.PlayBGMByID(Music);
        ShowEmpty(true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        PlayMushroomSpine(false);
        if (!isEnterGame)
        {
            MySceneManager.Instance.PlayBGM();
        }
    }

    private static void Enter()
    {
        if (Manager.gameTimes > 0)
        {
            Manager.SendHitMouseStartReq();
        }
        else
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(NoneLeftText), 1, 2);
        }
    }

    private void SetTimesText() => SetText("TextTimes", $"{Words.Of(TimesText)}{Manager.gameTimes}");

    private void PlayMushroomSpine(bool isShow)
    {
        if (isShow && m_SpineId == 0)
        {
            m_SpineId = FXSpineManager.Instance.PlaySpine(DecorationFX, FindTransform("PanelSpine"), prefabName, 2001);
        }
        else if (!isShow)
        {
            FXSpineManager.Instance.DeleteSpine(m_SpineId, true);
            m_SpineId = 0;
        }
    }

    private void OnMushroomHitStart()
    {
        isEnterGame = true;
        MushroomHitUI.OpenView();
    }

    private void OnMushroomRankInfo(GetHitMouseRankRes msg)
    {
        ClearScroll();
        for (var i = 0; i < msg.infos.Count; i++)
        {
            AddScrollCell(i, msg.infos[i]);
        }
        ShowEmpty(msg.infos.Count == 0);
    }

    private void ClearScroll() => rows.ForEach(static row => row.SetActive(false));

    private void AddScrollCell(int index, HitMouseRankInfo data)
    {
        if (index == rows.Count)
        {
            var made = ResourceManager.GetInstantiate2Prefab("MushroomHitRankItem")!;
            ViewTools.SetParent(m_ranklist, made, false);
            made.Name = $"MushroomHitRankItem{index}";
            rows.Add(made);
        }
        rows[index].SetActive(true);
        FindChildComponent<Text>(rows[index].Transform, "Rank")!.Content = $"{index + 1}.{data.name}";
        FindChildComponent<Text>(rows[index].Transform, "Score")!.Content = $"{data.score}{Words.Of(PointsText)}";
    }

    private void ShowEmpty(bool isEmpty)
    {
        SetText("RankContent", isEmpty ? Words.Of(NobodyText) : "");
        ShowPart("ImageNoOne", isEmpty);
    }
}
