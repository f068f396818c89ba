/*
 * Fills the tree with one chapter and two sections, where -1 marks an entry without a parent; the
 * data must be set before the tree is generated and refreshed.
 */
namespace Game;

/// <summary>A small book in a tree.</summary>
public class TreeViewTest : Behaviour
{
    public TreeViewControl TreeView;

    protected override void Awake()
    {
        if (!TreeView)
        {
            Log.Warning("TreeViewTest needs a TreeView");
            return;
        }
        TreeView.Data =
        [
            new TreeViewData { Name = "第一章", ParentID = -1 },
            new TreeViewData { Name = "1.第一节", ParentID = 0 },
            new TreeViewData { Name = "1.第二节", ParentID = 0 },
        ];
        TreeView.GenerateTreeView();
        TreeView.RefreshTreeView();
    }
}
