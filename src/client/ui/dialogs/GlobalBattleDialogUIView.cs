namespace Game;

public class GlobalBattleDialogUIView : DialogView<GlobalBattleDialogUIView>;
