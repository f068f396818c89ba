@shader Hidden/FastBlur
@also Unlit/GaussianBlur
@on screen
uniform float _Distance; // pixels
@pass
void main()
{
    pixel = around(texturePoint, _Distance);
}
