/*
 * Looks up scene parts below a transform or component, and sets sprites, colours and grey states
 * on them. The lookups by path end in GetNode, which logs a missing path and returns null, so
 * callers still have to cope with null. The SceneObject overloads forward to the Component ones
 * through the object's transform. The toast methods fill in a text by id and pass it on to Toast.
 */
namespace Game;

/// <summary>Finds a view's parts by path, telling what is missing, and changes their looks.</summary>
public static class UIHelper
{
    /// <summary>Sprites that tell a decrease and an increase.</summary>
    public static readonly string[] eFightValueChange = ["j_shuzhi", "s_shuzhi"];

    /// <summary>
    /// LightCaption goes to the chosen category button and DarkCaption to the others;
    /// SetFenLeiAnNiuImg picks between them.
    /// </summary>
    private static readonly Color LightCaption = Color.FromBytes(255, 250, 230);
    private static readonly Color DarkCaption = Color.FromBytes(255, 215, 140);

    /// <param name="subnode">names from the object downwards, with slashes</param>
    public static Transform? GetNode(Transform trans, string subnode)
    {
        var node = trans.Find(subnode);
        // Only a missing node is handled here; trans itself must exist, as both the search and the
        // error text use it.
        if (node == null)
        {
            Log.Error($"<color=red>Error:</color>{subnode} node not found in '{trans.Name}'!!!");
        }
        return node;
    }

    public static SceneObject? GetObject(Component from, string subnode) => GetNode(from.Transform, subnode)?.SceneObject;

    public static SceneObject? GetObject(SceneObject from, string subnode) => GetObject(from.Transform, subnode);

    /// <summary>
    /// Null without a log entry when the node exists but its transform isn't a RectTransform, since
    /// GetNode reports only missing nodes.
    /// </summary>
    public static RectTransform? GetRect(Component from, string subnode) => GetNode(from.Transform, subnode) as RectTransform;

    public static RectTransform? GetRect(SceneObject from, string subnode) => GetRect(from.Transform, subnode);

    public static Text? GetText(Component from, string subnode) => Get<Text>(from, subnode);

    public static Text? GetText(SceneObject from, string subnode) => Get<Text>(from, subnode);

    public static Image? GetImage(Component from, string subnode) => Get<Image>(from, subnode);

    public static Image? GetImage(SceneObject from, string subnode) => Get<Image>(from, subnode);

    public static Button? GetButton(Component from, string subnode) => Get<Button>(from, subnode);

    public static Button? GetButton(SceneObject from, string subnode) => Get<Button>(from, subnode);

    public static ButtonCustom? GetCustomButton(Component from, string subnode) => Get<ButtonCustom>(from, subnode);

    public static ButtonCustom? GetCustomButton(SceneObject from, string subnode) => Get<ButtonCustom>(from, subnode);

    /// <summary>
    /// A node that lacks the component gives null with no log entry; only a missing node is logged.
    /// </summary>
    public static T? Get<T>(Component from, string subnode) where T : class => GetNode(from.Transform, subnode)?.GetComponent<T>();

    public static T? Get<T>(SceneObject from, string subnode) where T : class => Get<T>(from.Transform, subnode);

    /// <param name="type">the component's class</param>
    public static Component? GetComponent(Component from, string subnode, string type) =>
        GetNode(from.Transform, subnode)?.SceneObject.GetComponents<Component>().Find(component => component.GetType().Name == type);

    /// <summary>
    /// The type is compared with the exact class name, without namespace, so naming a base class
    /// doesn't find a component derived from it.
    /// </summary>
    public static Component? GetComponent(SceneObject from, string subnode, string type) => GetComponent(from.Transform, subnode, type);

    public static void SetImageBySpriteName(Image image, string strSpriteName) => ResourceManager.SetCodeSprite(image, strSpriteName);

    /// <summary>A category button, chosen or not.</summary>
    public static void SetFenLeiAnNiuImg(SceneObject go, string btnIcon, bool isLight, string strTextName)
    {
        if (go == null)
        {
            return;
        }
        ResourceManager.SetSprite(go.GetComponent<Image>(), ResourceManager.GetIconSprite(btnIcon));
        // A caption that isn't found is logged by the lookup, and then only the picture changes.
        if (GetText(go, strTextName) is { } caption)
        {
            caption.Color = isLight ? LightCaption : DarkCaption;
        }
    }

    /// <summary>Green for more, red for less.</summary>
    public static void SetTextColor(bool bCompareBigger, Text text, string strCtx)
    {
        if (text != null)
        {
            text.Content = $"<color={(bCompareBigger ? "green" : "red")}>{strCtx}</color>";
        }
    }

    /// <summary>
    /// Can only grey, as the flag is fixed at true; SetButtonGray also takes false.
    /// </summary>
    public static void SetImageGray(SceneObject go)
    {
        if (go != null)
        {
            ImageColorMgr.SetImageColor(go.GetComponent<Image>(), true);
        }
    }

    /// <summary>Greys a picture within a button; neither takes clicks then.</summary>
    public static void SetButtonGray(Transform goTran, string strsubNodeName, bool bIsSetGray)
    {
        if (goTran == null)
        {
            return;
        }
        // Picture and outer button are handled apart: if the picture is missing, the ButtonCustom
        // on goTran is still switched.
        if (GetObject(goTran, strsubNodeName) is { } picture)
        {
            ImageColorMgr.SetImageColor(picture.GetComponent<Image>(), bIsSetGray);
            // Enabled is the opposite of grey, so passing false turns clicks back on.
            picture.GetComponents<Button>().ForEach(button => button.Enabled = !bIsSetGray);
        }
        if (goTran.GetComponent<ButtonCustom>() is { } own)
        {
            own.Enabled = !bIsSetGray;
        }
    }

    /// <summary>Shows or hides all children but one; those in the list get the opposite.</summary>
    public static void SetTransformSubNodeHide(Transform trango, List<string> lst_reverseTran, string strexcept, bool bShowFlag)
    {
        for (var i = 0; i < trango.ChildCount; i++)
        {
            var child = trango.GetChild(i);
            // The excepted child keeps the state it has. Only direct children are visited.
            if (child.Name != strexcept)
            {
                // The inequality flips the flag for listed names: with bShowFlag true, a listed
                // child gets true != true and hides, while an unlisted one gets true != false and
                // shows. With false the results swap.
                child.SceneObject.SetActive(bShowFlag != lst_reverseTran.Contains(child.Name));
            }
        }
    }

    public static string GetStandardAddDesc(int attrsType, int attrsValue) => AttrUtility.GetStandardAddDesc(attrsType, attrsValue);

    /// <summary>
    /// Pairs types and values by position and stops at the shorter list: three types with two
    /// values give two texts.
    /// </summary>
    public static List<string> GetStandardAddDesc(List<int> attrsType, List<int> attrsValue) =>
        attrsType.Zip(attrsValue, GetStandardAddDesc).ToList();

    /// <summary>A toast from a text with up to three places to fill.</summary>
    public static void ShowCastText(int iGameTextID, string para1 = "", string para2 = "", string para3 = "") =>
        ShowCastText(Words.Of(iGameTextID, para1, para2, para3));

    public static void ShowCastText(string strText)
    {
        if (!string.IsNullOrEmpty(strText))
        {
            Toast.Show(strText);
        }
    }
}
