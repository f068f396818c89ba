namespace Game;

public class DialogBoxUIView : DialogView<DialogBoxUIView>;
