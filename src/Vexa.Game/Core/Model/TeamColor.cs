/*
 * Pairs a colour's name with its code; TeamData also makes one from each CustomColor.
 */
namespace Vexa.Game.Core;

public class TeamColor
{
    public string Name = "";
    public string Code = "";

    public override string ToString() => $"TeamColor [name={Name}, code={Code}]";
}
