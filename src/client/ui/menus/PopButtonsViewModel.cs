namespace Game;

/// <summary>A menu of buttons. A press closes it before the button acts, so that the action may open it again.</summary>
public abstract partial class PopButtonsViewModel : ViewModelBase
{
    public ObservableCollection<OOButtonInfo2MVVM> ButtonInfos { get; } = [];

    public void Close() => GetComponent<UIBase>()!.Show(false);

    protected void Fill(List<ButtonInfoData> datas)
    {
        ButtonInfos.Clear();
        foreach (var data in datas)
        {
            ButtonInfos.Add(new OOButtonInfo2MVVM
            {
                ButtonName = data.buttonName,
                ButtonBg = ButtonColorMgr.GetButton(data.color),
                IsShowRedPoint = data.isShowRedPoint,
                OnCallback = () =>
                {
                    Close();
                    data.onCall?.Invoke();
                },
            });
        }
    }
}
