using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qBP04;

/// <summary>Moves up to 2 cheers on the stage.</summary>
public sealed class qBP04_030 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new ICameUpWithANewMelody(card)];

    sealed class ICameUpWithANewMelody(CardInstance card) : BloomEffect(card)
    {
        public override void Resolve(GameState state)
        {
            var stage = Controller.Stage;
            var cheers = stage.All().SelectMany(member => member.Attached.Where(Effects.IsCheer)).ToList();
            foreach (var cheer in CardChoice.PickMany(cheers, 0, 2, null, "Puedes elegir hasta 2 cheers de tu stage"))
                if (stage.HolderOf(cheer) is { } holder)
                    Quiet.Reattach(cheer, holder, VeskamemChoice.PickFor(Controller, stage.All(), member => member != holder, Prompts.CheerRecipient));
        }
    }
}
