/*
 * Reuses the skins from pellorySkins, declared here by hand, and differs only in its record.
 */
#include "records/Brand.h"
#include "records/skins/BrandSkins.h"

BrandSkins pellorySkins();

BrandSkins pellory_mySkins() { return pellorySkins(); }

extern const Brand pellory_myBrand{
    .name = "pellory", .loginSuffix = "PELLORY", .stagingLoginSuffix = "PELLORY",
    .endpoints = 8, .agentCodeCount = 6, .wallets = true};
