/*
 * Lets the player choose one of three careers, see its model and abilities, and create a role with
 * a drawn or typed name. ShowCareer sets shownCareer and careerPrimaryCurr together, and the
 * model, the name's gender and the type sent to the server all follow from the latter. OnEnable
 * shows the first career before it draws a name for that reason. isRandom tells a drawn name,
 * which a change of career replaces, from the player's own, which stays. PreAllLoadModel is static
 * and also serves RoleListUI as the first part of its loading.
 */
using GameData;

namespace Game;

/// <summary>
/// Makes a role: the player turns the careers around, reads what they can do and gives the new role a name.
/// A career's button is called after its row in the table of careers: "role_1_2" for "1_2".
/// </summary>
public class SelectRoleUI : UIBase
{
    private const int Music = 118;
    private const int LoginMusic = 119;
    private const uint CreationTime = 10000;

    private const float ModelScale = 0.7f;

    /// <summary>In the letters that the server counts.</summary>
    private const int LongestName = 16;

    private const string ButtonStart = "role_";
    private const string FirstCareer = "1_2";

    /// <summary>
    /// The first character of each key must be a digit whose number less one is a key of
    /// createMapIDs; ShowCareer depends on it.
    /// </summary>
    private static readonly string[] Careers = [FirstCareer, "2_3", "3_3"];

    /// <summary>The number before the hyphen of a career's key leads to the type of the new role.</summary>
    private static readonly Dictionary<int, int> createMapIDs = new() { [0] = 4, [1] = 7, [2] = 8 };

    /// <summary>Set in the view's template.</summary>
    public InputFieldCustom inputField;

    private RolePreview preview;
    /// <summary>
    /// Counts from 0, so "2_3" is 1.
    /// </summary>
    private int careerPrimaryCurr;
    private string shownCareer;

    /// <summary>The name was drawn and not typed: a click on it makes room for the player's own.</summary>
    private bool isRandom;

    /// <param name="bIsInRoleList">the list of roles loads more afterwards, so the bar goes less far</param>
    public static void PreAllLoadModel(Action action, bool bIsInRoleList)
    {
        // Before the role list the bar stops at 0.2 and 0.4, and RoleListUI goes on from 0.6;
        // alone it reaches 0.6 and 0.9. What follows the third model is up to the action.
        var (first, second) = bIsInRoleList ? (0.2f, 0.4f) : (0.6f, 0.9f);
        // The models load one after another, each from the callback of the one before, so the
        // action runs once and after the third.
        Load(0, () =>
        {
            RoleLoadingUI.SetProgress(first);
            Load(1, () =>
            {
                RoleLoadingUI.SetProgress(second);
                Load(2, action);
            });
        });

        static void Load(int career, Action then) =>
            ModelDisplayManager.Instance.LoadModel(GetModelID(Careers[career]), _ => then?.Invoke());
    }

    /// <summary>0 for a career without a row.</summary>
    public static int GetModelID(string key) =>
        DataReader<XuanJiaoPeiZhi>.Get(key) is { } row ? int.Parse(row.modelId.Split('.')[0]) : 0;

    /// <summary>Surname and given name; the first career takes names of men.</summary>
    public string GetRandomName()
    {
        string name;
        // Draws a whole new name for as long as the filter answers true.
        do
        {
            // The size of each name table sets the range of the draw, so its texts have to match
            // its rows in number.
            var given = careerPrimaryCurr == 0 ? Draw(631001, DataReader<NanMing>.DataList.Count) : Draw(633001, DataReader<NvMing>.DataList.Count);
            name = Draw(630001, DataReader<Xing>.DataList.Count) + given;
        }
        while (WordFilter.filter(name, out _, true));
        Log.Info("Random name: " + name);
        return name;
    }

    protected override void Awake()
    {
        base.Awake();
        preview = new RolePreview(FindComponent<RawImage>("RawImageActor"), FindTransform("ImageTouchPlace").SceneObject);
    }

    protected override void InitUI()
    {
        base.InitUI();
        foreach (var career in Careers)
        {
            // Each turn of the loop has its own career variable, so every button keeps its own
            // key.
            FindComponent<ButtonCustom>(ButtonStart + career).onClickCustom = _ => OnClickCareer(career);
        }
        FindComponent<ButtonCustom>("btnBack").onClickCustom = _ => RoleListUI.BackToLogin(this, LoginMusic);
        FindComponent<ButtonCustom>("btnCreateRole").onClickCustom = OnClickCreate;
        FindComponent<ButtonCustom>("random").onClickCustom = _ => DrawName();
        inputField.onClickCustom = OnFocuse;
        SetUITextContentIfExist("Text", 530829, FindTransform("btnCreateRole"));
        SetCaption("attrName1", 206, "攻击");
        SetCaption("attrName2", 530970, "生存");
        SetCaption("attrName3", 1403, "范围");
        SetCaption("attrName4", 1402, "速度");
    }

    protected override void AddListeners() => Listen(EventNames.CLOSE_SELECTCRATEPANEL, CloseSelectPanel);

    protected override void OnEnable()
    {
        base.OnEnable();
        LoginManager.Instance.ResetClickRoleTime();
        SetAsFirstSibling();
        preview.Open();
        // Must come before DrawName, which picks the given name by the current career.
        ShowCareer(FirstCareer);
        DrawName();
        StartRoutine(SlideNameIn());
        SoundManager.Instance?.PlayBGMByID(Music);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        preview.Close();
    }

    /// <summary>
    /// Next gives 0 to count - 1, so the texts have to follow firstText without a gap: 630001 with
    /// three rows draws from 630001 to 630003.
    /// </summary>
    private static string Draw(int firstText, int count) => Words.Of(firstText + Random.Shared.Next(count)).Trim();

    private void OnClickCareer(string career)
    {
        // A click during loading is dropped, so careerPrimaryCurr can't change by a click before
        // the model's callback reads it.
        if (career == shownCareer || preview.IsWaiting)
        {
            return;
        }
        ShowCareer(career);
        // ShowCareer has already set careerPrimaryCurr, so this counts the new career and not the
        // one left behind.
        LoginManager.Instance.AddClickRoleTime(createMapIDs[careerPrimaryCurr]);
        if (isRandom)
        {
            DrawName();
        }
    }

    private void ShowCareer(string career)
    {
        shownCareer = career;
        // Turns the leading digit into a number from 0: '3' - '1' is 2, which createMapIDs turns
        // into type 8.
        careerPrimaryCurr = career[0] - '1';
        preview.Show(GetModelID(career), new Vector3(ModelDisplayManager.OFFSET_TO_ROLESHOWUI, 0), model =>
        {
            model.Transform.LocalScale = new Vector3(ModelScale);
            // Without a row or any equipment in it, EquipOn gets 0.
            model.EquipOn(DataReader<RoleCreate>.Get(createMapIDs[careerPrimaryCurr])?.equipment.FirstOrDefault() ?? 0, 0);
            model.SetBornAction("born");
        });
        // Goes through all careers, not just the chosen one, so that the button chosen before gets
        // its plain icon back. A career without a row keeps its picture.
        foreach (var key in Careers)
        {
            if (DataReader<XuanJiaoPeiZhi>.Get(key) is not { } row)
            {
                continue;
            }
            ResourceManager.SetSprite(FindComponent<Image>(ButtonStart + key), GameDataUtils.GetIcon(key == career ? row.iconHightLight : row.icon));
            if (key == career)
            {
                Describe(row);
            }
        }
    }

    private void Describe(XuanJiaoPeiZhi row)
    {
        SetUITextContentIfExist("txtCareer", row.professionName);
        SetUITextContentIfExist("txtCareerDesc", row.introduction);
        foreach (var ability in row.capability)
        {
            if (FindTransform($"yellowBg{ability.key}") is { } bar)
            {
                // Abilities count up to 100 for a full bar: 80 scales the width to 0.8. An ability
                // without a bar in the view is passed over.
                bar.LocalScale = new Vector3(ability.value / 100f, 1, 1);
            }
        }
    }

    private void SetCaption(string name, int text, string standard) =>
        SetUITextContentIfExist(FindComponent<Text>(name), GameDataUtils.GetChineseContent(text, standard));

    private System.Collections.IEnumerator SlideNameIn()
    {
        const float Rest = 47;
        const float Speed = 500;
        var field = (RectTransform)FindTransform("inputField");
        // Starts 150 below the resting place, at -103, which at 500 a second makes a slide of 0.3
        // seconds.
        field.AnchoredPosition = field.AnchoredPosition with { Y = Rest - Speed * 0.3f };
        while (field.AnchoredPosition.Y < Rest)
        {
            yield return null;
            // The step follows the frame time, 25 for a frame of 0.05 seconds. MathF.Min lets the
            // field land exactly on 47, which also ends the loop.
            field.AnchoredPosition = field.AnchoredPosition with { Y = MathF.Min(Rest, field.AnchoredPosition.Y + Speed * FrameClock.DeltaTime) };
        }
    }

    private void DrawName()
    {
        inputField.Text = GetRandomName();
        isRandom = true;
    }

    private void OnFocuse(SceneObject go)
    {
        // Only the first click on a drawn name empties the field. With the flag gone, later clicks
        // and changes of career leave the typed text alone.
        if (inputField.IsFocused && isRandom)
        {
            inputField.Text = "";
            isRandom = false;
        }
    }

    /// <summary>All else about a name is for the server to judge.</summary>
    private void OnClickCreate(SceneObject go)
    {
        var name = inputField.Text;
        // Sixteen characters still pass; an empty name and one of seventeen are refused with
        // different messages, and the field gets the focus back.
        if (name.Length is 0 or > LongestName)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(name.Length == 0 ? 530220 : 530223), 2, 2);
            inputField.Focus();
            return;
        }
        WaitUI.OpenUI(CreationTime);
        LoginManager.Instance.CreateRole(createMapIDs[careerPrimaryCurr], name);
    }

    private void CloseSelectPanel()
    {
        Log.Info("CloseSelectPanel");
        // RoleListUI listens to the same event, so one broadcast unloads either view, whichever is
        // listening.
        UIManagerControl.Instance.UnLoadUIPrefab("SelectRoleUI");
    }
}
