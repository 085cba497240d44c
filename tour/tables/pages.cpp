/*
 * Checks that a game's rules open on page 1, turn forward to the last page and back by one, saving
 * a picture of each page on the way forward.
 */
#include "tour/tables/pages.h"

#include "tour/Visit.h"

void turnPages(Visit& visit, const tables::GuideSpec& guide) {
    World& world = visit.world;
    const auto mustLie = [&](int page) {
        must(world.shows(numbered(guide.page, page)), "the rules show another page than " + std::to_string(page));
    };
    for (int page = 1; page <= guide.pages; ++page) {
        if (page > 1) must(world.tapPicture(guide.next.up.key), "the rules can't be turned");
        world.run(0.1);
        mustLie(page);
        visit.savePicture("rules " + std::to_string(page));
    }
    // A single page leaves nothing to turn back to.
    if (guide.pages == 1) return;
    must(world.tapPicture(guide.previous.up.key), "the rules can't be turned back");
    mustLie(guide.pages - 1);
}
