using GameData;
using Package;

namespace Game;

/// <summary>Breaks up many pieces of the bag at once: those of the ticked steps and qualities. What is ticked stays for the next time.</summary>
public class EquipDecomposeUI : UIBase<EquipDecomposeUI>
{
    private const int Steps = 10;
    private const int Qualities = 6;
    private const int Fine = 3;
    private const int StepText = 530234;
    private const int Title = 530171;
    private const int Question = 530217;

    private Toggle[] steps;
    private Toggle[] qualities;
    private Toggle allowSuits;

    private sealed record Candidate(long Id, zZhuangBeiPeiZhiBiao Row, int Quality);

    protected override void InitUI()
    {
        base.InitUI();
        steps = FindToggles("Step", Steps);
        qualities = FindToggles("Quality", Qualities);
        allowSuits = FindComponent<Toggle>("AllowToDecomposeSuit");
        allowSuits.ValueChanged += _ => ShowQualities();
        for (var i = 0; i < Steps; i++)
        {
            SetUITextContentIfExist(FindComponent<Text>($"Step{i + 1}Text"), Words.Of(StepText, i + 1));
            steps[i].IsOn = true;
            steps[i].ValueChanged += _ => ShowQualities();
        }
        FindComponent<ButtonCustom>("BtnRight").onClickCustom = _ => OnClickSure();
    }

    /// <summary>Suits are asked for anew each time.</summary>
    protected override void UpdateDataUI()
    {
        allowSuits.IsOn = false;
        var pieces = GetPieces();
        for (var i = 0; i < Steps; i++)
        {
            steps[i].SceneObject.SetActive(pieces.Exists(piece => piece.Row.step == i + 1));
        }
        ShowQualities();
    }

    private Toggle[] FindToggles(string name, int count) => [.. Enumerable.Range(1, count).Select(i => FindComponent<Toggle>(name + i))];

    /// <summary>Only those that there are among the ticked steps.</summary>
    private void ShowQualities()
    {
        var pieces = GetPieces().FindAll(piece => IsOn(steps, piece.Row.step));
        for (var i = 0; i < Qualities; i++)
        {
            qualities[i].SceneObject.SetActive(pieces.Exists(piece => piece.Quality == i + 1));
        }
    }

    private static bool IsOn(Toggle[] toggles, int number) => toggles.ElementAtOrDefault(number - 1) is { IsOn: true };

    private List<Candidate> GetPieces() =>
    [
        .. from goods in BackpackManager.Instance.AllGoods[GoodsTab.Equiment]
           let piece = EquipGlobal.GetEquipSimpleInfoByEquipID(goods.GetLongId())
           let row = GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(goods.GetItemId())
           where piece != null && row != null && (allowSuits.IsOn || piece.suitId < 1)
           select new Candidate(piece.equipId, row, goods.LocalItem!.color),
    ];

    private void OnClickSure()
    {
        var chosen = GetPieces().FindAll(piece => IsOn(steps, piece.Row.step) && IsOn(qualities, piece.Quality));
        if (chosen.Exists(piece => piece.Row.step > Fine || piece.Quality > Fine))
        {
            Dialog.Ask(Question, () => Send(chosen), title: Title);
        }
        else
        {
            Send(chosen);
        }
    }

    private void Send(List<Candidate> chosen)
    {
        EquipmentManager.Instance.SendDecomposeEquipReq(
        [
            .. chosen.GroupBy(piece => piece.Row.position).Select(pieces => new DecomposeEquipInfo
            {
                position = pieces.Key,
                equipIds = { pieces.Select(piece => piece.Id) },
            }),
        ]);
        Close();
    }
}
