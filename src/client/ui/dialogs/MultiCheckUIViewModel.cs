namespace Game;

/// <summary>Lets the player tick any number of options. Who asked reads them with <see cref="IsOn"/>.</summary>
public partial class MultiCheckUIViewModel : DialogViewModel
{
    public static MultiCheckUIViewModel m_instance;

    public static MultiCheckUIViewModel Instance
    {
        get
        {
            if (m_instance == null)
            {
                Open();
            }
            return m_instance!;
        }
    }

    public ObservableCollection<OOMultiCheckItem> Items { get; } = new();

    /// <summary>A line above the options.</summary>
    public string ContentTipText { get; set => Set(ref field, value); }

    public static void Open(Transform? root = null) => OpenView("MultiCheckUI", root != null ? root : UINodesManager.TopUIRoot);

    public void ShowAsConfirm(
        string title,
        List<ItemData> list,
        Action? actionC,
        string nameC = "",
        string btnC = Orange,
        Transform? root = null,
        string contentTip = "")
    {
        Open(root);
        MultiCheckUIView.Instance!.SetMask(UIBase.DEFAULT_MASK_A, true, true);
        Title = title;
        SetConfirmButton(actionC, nameC, btnC);
        ContentTipText = contentTip;
        SetItems(list);
    }

    public void SetItems(List<ItemData> list)
    {
        Items.Clear();
        list.ForEach(item => Items.Add(new OOMultiCheckItem { id = item.id, Name = item.name, IsOn = item.isOn }));
    }

    /// <summary>Also after the dialog has closed. False for an id that wasn't offered.</summary>
    public bool IsOn(int id) => Items.FirstOrDefault(item => item.id == id) is { IsOn: true };

    /// <summary>The action still finds the dialog as the player left it.</summary>
    public override void OnBtnConfirmUp()
    {
        m_actionConfirm?.Invoke();
        Close();
    }

    protected override void Awake()
    {
        m_instance = this;
        BtnRclose = true;
        base.Awake();
    }

    public struct ItemData
    {
        public int id;

        /// <summary>May hold colours.</summary>
        public string name;

        public bool isOn;
    }
}
