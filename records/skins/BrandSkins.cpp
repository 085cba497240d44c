#include "records/skins/BrandSkins.h"

#include <map>

#define EACH(id) BrandSkins id##Skins();
#include "records/skins/brands.list"
#undef EACH

const BrandSkins* skinsOf(std::string_view id) {
    static const std::map<std::string_view, BrandSkins> all{
#define EACH(id) {#id, id##Skins()},
#include "records/skins/brands.list"
#undef EACH
    };
    const auto found = all.find(id);
    return found == all.end() ? nullptr : &found->second;
}
