/*
 * Builds the ornaments, plate and back button that list pages share, and centres their titles.
 */
#include "client/screens/stacked/BaseListPage.h"

#include "client/widget/put.h"

BaseListPage::BaseListPage(const PageHead& head, std::span<const Placed> ornaments) : head(head) {
    for (const Placed& ornament : ornaments) put(*this, ornament);
    if (!head.back) return;
    put(*this, head.plate);
    putButton(*this, head.back, [this] { complete(); });
}

// The former title is disposed of first, or the two would overlap. An empty picture changes
// nothing.
void BaseListPage::title(const Picture& picture) {
    if (!picture) return;
    if (titleImg) titleImg->dispose();
    const auto& [plate, at, size] = head.plate;
    titleImg = &put(*this, {picture,
                            {at.x + (plate.size.width - picture.size.width) / 2,
                             at.y + (plate.size.height - picture.size.height) / 2}});
}
