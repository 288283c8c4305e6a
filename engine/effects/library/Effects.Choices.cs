using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards;

public static partial class Effects
{
    public static VeskamemStack? ChooseOwn(Player player, Func<VeskamemStack, bool>? fits, string prompt = Prompts.OwnMember) =>
        VeskamemChoice.PickFor(player, player.Stage.All(), fits, prompt);

    public static VeskamemStack? ChooseOwnNamed(Player player, string name) =>
        ChooseOwn(player, stack => CardNames.Is(stack.TopDefinition, name), $"Elige tu 〈{name}〉");

    public static VeskamemStack? CenterOrCollab(Player chooser, Player owner) =>
        VeskamemChoice.PickFor(
            chooser, [owner.Stage.Center, owner.Stage.Collab], null,
            chooser == owner ? "Elige tu Center o tu Collab" : "Elige el Center o el Collab rival");

    public static VeskamemStack? CenterOrBack(Player chooser, Player owner) =>
        VeskamemChoice.PickFor(chooser, [owner.Stage.Center, .. owner.Stage.Back], null, "Elige el Center o un veskamem del Back");
}
