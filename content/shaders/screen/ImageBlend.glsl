@shader Hidden/ImageBlend
@on lens
@pass
void main()
{
    pixel = lens(blend());
}
