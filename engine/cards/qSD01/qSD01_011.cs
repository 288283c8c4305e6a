using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD01;

/// <summary>Sends a cheer beside Celvanti Fastrova, and gambles on her big song.</summary>
public sealed class qSD01_011 : MemberCard
{
    protected override IEnumerable<IAbility> Abilities(CardInstance card, VeskamemStack host) => [new DavEkGravity(card), new DestinySong(card)];

    sealed class DavEkGravity(CardInstance card) : ArtsEffect(card, "DavEK Gravity")
    {
        public override void ResolveSideEffects(GameState state, VeskamemStack self, VeskamemStack target, bool targetDowned)
        {
            if (!Controller.Stage.All().Any(member => CardNames.Is(member, "Celvanti Fastrova"))) return;
            if (Controller.CheerDeck.TakeFromTop() is { } cheer)
                Effects.AttachCheer(state, Controller, cheer, Effects.ChooseOwn(Controller, null, Prompts.CheerRecipient) ?? self);
        }
    }

    sealed class DestinySong(CardInstance card) : ArtsEffect(card, "Destiny Song　100+")
    {
        public override int ModifyDamage(GameState state, VeskamemStack target, int damageSoFar) => Quiet.OfferDie(state, Source) switch
        {
            1 => damageSoFar + 100,
            3 or 5 => damageSoFar + 50,
            _ => damageSoFar,
        };
    }
}
