namespace Vexa.Game.Core;

public class TeamColor
{
    public string name = "";
    public string code = "";

    public override string ToString() => $"TeamColor [name={name}, code={code}]";
}
