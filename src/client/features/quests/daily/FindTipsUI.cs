/*
 * Fills one window in two ways, as a text or as three columns. Both ways go through Show, which
 * writes all five texts every time and leaves the ones not in use empty, so nothing stays from an
 * earlier opening.
 */
namespace Game;

/// <summary>A title with a text, or with three columns: places, names and values.</summary>
public class FindTipsUI : UIBase<FindTipsUI>
{
    public void OnOpen(string title, string content) => Show(title, content, "", "", "");

    public void OnSetRolesAndValue(string title, string rankingText, string rolesText, string valuesText) =>
        Show(title, "", rankingText, rolesText, valuesText);

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    private void Show(string title, string content, string ranking, string roles, string values)
    {
        Write("txTitle", title);
        Write("txContent", content);
        Write("rankingContent", ranking);
        Write("rolesContent", roles);
        Write("valuesCotnent", values);
    }

    private void Write(string name, string text) => SetUITextContentIfExist(FindComponent<Text>(name), text);
}
