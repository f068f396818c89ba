namespace Game;

public class NetworkDialogUIView : TopDialogView<NetworkDialogUIView>;
